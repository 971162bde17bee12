/*
 * Sample renderings of the activity tile: one with full data, one past with a long name, one with
 * just a name.
 */
import { Activity } from "./Activity";

const salon = { name: "年末资产配置沙龙", pictureUrl: "/pictures/activity/1.svg", startTime: "2026-12-19 14:00:00", isHistory: 0 };

export default {
  "即将开始、已经过去、没有图和时间": (
    <>
      <Activity data={salon} />
      <Activity data={{ ...salon, name: "家族信托闭门会：从一份遗嘱说起，聊聊企业主家庭如何把财富交给下一代", isHistory: 1 }} />
      <Activity data={{ name: "客户答谢会" }} />
    </>
  ),
};
