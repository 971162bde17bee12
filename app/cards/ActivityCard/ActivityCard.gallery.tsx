/*
 * Sample renderings of the card in both its forms: as an item of a list, and at the top of an
 * activity's own page. The records differ in how complete they are, so that the fallbacks show as
 * well.
 */
import { ActivityCard } from "./ActivityCard";

const inset = { margin: "14px 14px 0" };

/**
 * Five labels: the list form keeps the first three, the detail form shows them all.
 */
const salon = {
  no: "HD1",
  name: "年末资产配置沙龙：把明年的钱安排好",
  pictureUrl: "/pictures/activity/1.svg",
  startTime: "2026-12-19 14:00:00",
  endTime: "2026-12-19 17:00:00",
  week: "星期六",
  provinceName: "上海市",
  cityName: "市辖区",
  addressStr: "浦东新区世纪大道 100 号 28 楼",
  invitePeopleNum: 60,
  activityLabelStr: ["投资", "现场答疑", "含茶歇", "可带家人", "名额有限"],
  summary: "首席投资顾问与您面对面，现场答疑。",
  activityProgressStatus: 1,
  activityProgressStatusStr: "报名中",
};

/**
 * Without a progress status, `activityStatus` 2 decides and the flag is grey. The missing
 * `invitePeopleNum` reads 不限 in the detail form.
 */
const closedMeeting = {
  no: "HD3",
  name: "家族信托闭门会：从一份遗嘱说起，聊聊企业主家庭如何把财富、责任与叮咛一起交给下一代，限二十席",
  activityStatus: 2,
  activityStatusStr: "已结束",
  startTime: "2026-10-10 14:00:00",
  provinceName: "新疆维吾尔自治区",
  cityName: "博尔塔拉蒙古自治州下辖市区",
};

export default {
  "列表：搜索到的词突出显示": <ActivityCard data={{ ...salon, keyWord: "配置" }} style={inset} />,
  "列表：名称过长，没有图片": <ActivityCard data={closedMeeting} style={inset} />,
  "列表：没有状态、日期和地点": <ActivityCard data={{ no: "HD4", name: "客户答谢会" }} style={inset} />,
  详情: <ActivityCard data={salon} isListItem={false} style={inset} />,
  "详情：人数不限，没有地址": <ActivityCard data={closedMeeting} isListItem={false} style={inset} />,
};
