/*
 * Sample rows of the agenda in its three situations: reminders that open when pressed, reminders
 * being selected, and a day that has none.
 */
import type { AgendaEntry } from "./AgendaItem";
import { AgendaItem } from "./AgendaItem";

const open = () => {};
const call: AgendaEntry = {
  id: 1,
  day: "2026-03-08",
  date: "2026-03-08 09:30",
  type: 1,
  memo: "与王建国电话沟通季度持仓",
  reminderTypeStr: "日常沟通",
  canDelete: true,
};
/**
 * Has no `canDelete`, so it gets no checkbox while reminders are selected.
 */
const notice: AgendaEntry = {
  id: 2,
  day: "2026-03-08",
  date: "2026-03-08 11:00",
  type: 3,
  memo: "关于月末资金结算时间调整的通知：本月最后一个工作日 15:00 后提交的预约将顺延处理，请提前告知客户",
  reminderTypeStr: "通知",
};
/**
 * The type -1 keeps the time from being drawn; `date` holds no time here.
 */
const free: AgendaEntry = { day: "2026-03-08", date: "2026-03-08", type: -1, memo: "当日无待办事项" };

export default {
  打开提醒: (
    <>
      <AgendaItem data={call} onPress={open} />
      <AgendaItem data={notice} onPress={open} />
    </>
  ),
  "选择提醒，只有自己的能删除": (
    <>
      <AgendaItem data={call} chooseAble isChosen />
      <AgendaItem data={{ ...call, type: 99, reminderTypeStr: "其他", memo: "整理客户资料" }} chooseAble />
      <AgendaItem data={notice} chooseAble />
    </>
  ),
  没有提醒的一天: <AgendaItem data={free} />,
};
