import { createRoot } from "react-dom/client";
import { applyTheme } from "@/common/applyTheme";
import { image } from "@/common/image";
import { style } from "@/common/style";
import { FlatList } from "@/components/FlatList/FlatList";
import "@/navigation/frame.css";
import "@/screen/antd.css";

/** Rows as the screens have them: a picture, several texts, and heights that differ. */
const rows = Array.from({ length: 10_000 }, (_, index) => ({
  name: `客户 ${index + 1}`,
  remark: "预约下周三到访，请提前准备资产配置建议书。".repeat(index % 4),
}));

const getRows = async () => ({ success: true, data: rows });

applyTheme();
createRoot(document.getElementById("app")!).render(
  <FlatList
    api={getRows}
    style={{ height: "100%" }}
    renderItem={({ item, index }) => (
      <article style={{ ...style.flexH, ...style.borderBottom, gap: 12, padding: 14 }}>
        <img src={image.studio.list_mine_icon} alt="" width={44} height={44} />
        <div style={style.flex1}>
          <div style={style.flexHBetween}>
            <span style={style.title}>{item.name}</span>
            <span style={style.hint}>第 {index + 1} 位</span>
          </div>
          <p style={style.hint}>{item.remark}</p>
          <button type="button">联系客户</button>
        </div>
      </article>
    )}
  />,
);
