import type { OwnerContent } from "@/net/records/OwnerContent";
import { TransmitHistory } from "./TransmitHistory";

const content: OwnerContent = {
  id: 1,
  uri: { input: "", output: "" },
  title: "存款利率又降了，家里的钱怎么安排？",
  authorName: "理财小院",
  avatar: "/pictures/article/1.svg",
  timeCreated: "2026-03-08T09:35:00",
};
const ignore = () => {};
const draw = (more: Partial<OwnerContent>) => <TransmitHistory data={{ ...content, ...more }} onPressItem={ignore} onDeleteItem={ignore} />;

export default {
  "分享过，有人读过": draw({ timeShared: "2026-03-08T10:02:00", viewNumber: 7 }),
  只保存了: draw({ title: "年终奖到账前，先把这三笔钱留出来：税、保费和过年的开支，最好先放进单独的账户", viewNumber: 0 }),
  没有封面和来源: draw({ avatar: undefined, authorName: undefined }),
};
