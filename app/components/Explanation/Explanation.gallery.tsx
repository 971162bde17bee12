import { image } from "@/common/image";
import { Explanation } from "./Explanation";
import { ExplanationButton } from "./ExplanationButton";

const today = [
  { lead: "访客人数：", text: "今日您分享到微信的早报、资讯等内容，被多少人查看的统计数据" },
  { lead: "分享次数：", text: "今日您分享过多少次的统计数据" },
];

const members = [
  { lead: "成员说明\n", text: "· 团队成员：统计该部门下的全部成员数量\n· 未使用APP成员：统计该部门下未使用过APP的成员数量" },
  { lead: "激活状态说明\n", text: "· 已使用：已使用过APP的成员\n· 未使用：未使用过APP的成员" },
];

const place = { position: "relative", height: 420 } as const;

export default {
  打开的说明: (
    <div style={place}>
      <Explanation isOpen title="今日数据" paragraphs={today} onClose={() => {}} />
    </div>
  ),
  图标和它的说明: <ExplanationButton icon={image.leads.analysisIconQuestion} title="团队成员统计" paragraphs={members} />,
};
