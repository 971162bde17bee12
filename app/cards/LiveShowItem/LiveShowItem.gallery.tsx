/*
 * Shows a usual row, a row with a long title and no cover, and one with nothing but an id.
 */
import { LiveShowItem } from "./LiveShowItem";

const show = { id: 1, title: "年末资产配置直播", url: "/pictures/activity/live.svg", liveStatus: 2, startTimeStr: "2026-12-23 19:30" };

export default {
  直播中: <LiveShowItem data={show} />,
  "标题过长，没有封面": (
    <LiveShowItem
      data={{
        ...show,
        url: "",
        liveStatus: 4,
        title: "海外配置：美元资产还能不能买？汇率、税务与合规路径，三位专家一次讲清楚，答疑不设上限",
      }}
    />
  ),
  没有资料: <LiveShowItem data={{ id: 3 }} />,
};
