/*
 * Provides the data and the drawing of the rows for the pages with lists. Both are shared, so
 * lists on different pages show the same content. The remark is repeated zero to three times, so
 * row 1 has none and row 4 has three.
 */
import { image } from "@/common/image";
import { style } from "@/common/style";
import type { ListEntry } from "@/components/FlatList/FlatList";

/** Like the rows of the screens, these have a picture, several texts and different heights. */
const rows = Array.from({ length: 10_000 }, (_, index) => ({
  name: `客户 ${index + 1}`,
  remark: "预约下周三到访，请提前准备资产配置建议书。".repeat(index % 4),
}));

export const getRows = async () => ({ success: true, data: rows });

/**
 * Keep the `article` as the outer element, because watchFrames counts these to find the largest
 * number of rows in the document.
 */
export const drawRow = ({ item, index }: ListEntry<(typeof rows)[number]>) => (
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
);
