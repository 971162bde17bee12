import type { Calendar } from "./calendar";
import type { Customer } from "./customers";
import { example, firstId } from "./examples";

/** An entry in an adviser's calendar that reminds of a customer. */
export interface Reminder {
  id: number;
  adviserId: number;
  customerId: number;
  /** A key of `agendaTypeEnum`. */
  type: number;
  memo: string;
  /** When the reminder is due. */
  time: number;
}

type PlannedReminder = [daysAhead: number, hour: number, minute: number, type: 1 | 2 | 99, memo: (name: string) => string];

/** The reminders of `example.customer`, who has time in the evening. One of them is the first of today. */
const exampleCustomerReminders: PlannedReminder[] = [
  [0, 9, 30, 1, (name) => `整理${name}的季度持仓，晚上电话沟通`],
  [0, 19, 0, 2, (name) => `${name}想了解下一期稳盈季季鑫，通话前准备好产品说明书`],
  [5, 14, 30, 1, (name) => `${name}到访，预订会客室，请备好书面材料`],
  [-9, 15, 0, 99, (name) => `给${name}寄送资产报告`],
];

/** Reminders that fit every customer, whatever they own. */
const otherCustomersReminders: PlannedReminder[] = [
  [-24, 10, 0, 99, (name) => `把风险测评的链接发给${name}`],
  [-12, 16, 0, 2, (name) => `${name}在他行的定期存款到期，约时间聊聊后续安排`],
  [-6, 11, 0, 1, (name) => `邀请${name}参加资产配置沙龙`],
  [-3, 9, 0, 99, (name) => `把产品的书面材料寄给${name}`],
  [-1, 17, 30, 1, (name) => `给${name}回电，解答保险方面的疑问`],
  [0, 18, 0, 1, (name) => `给${name}发送养老规划的文章`],
  [1, 10, 0, 2, (name) => `${name}想了解年金保险，准备两份方案对比`],
  [1, 15, 0, 1, (name) => `把下一场活动的邀请函发给${name}`],
  [2, 9, 30, 99, (name) => `整理${name}的服务档案`],
  [4, 11, 0, 2, (name) => `${name}问大额存单与国债怎么选，准备一页说明`],
  [7, 10, 30, 1, (name) => `陪${name}到银行网点办理业务`],
  [7, 16, 0, 1, (name) => `致电${name}，约下次见面的时间`],
  [9, 14, 0, 2, (name) => `${name}在他行的理财到期，准备几种替代方案`],
  [13, 9, 0, 99, (name) => `与${name}核对联系方式和通讯地址`],
  [16, 15, 30, 1, (name) => `约${name}喝下午茶`],
  [22, 10, 0, 2, (name) => `跟进${name}的投资计划`],
  [29, 9, 30, 1, (name) => `与${name}一起梳理家庭资产`],
  [36, 14, 0, 99, (name) => `提醒${name}查看身份证件的有效期`],
];

export function seedReminders(customers: Customer[], calendar: Calendar): Reminder[] {
  const own = customers.filter(({ adviserId, former, name }) => adviserId === example.adviser.id && !former && name);
  const [first, ...others] = own.filter(({ id }) => id !== example.idleCustomer.id);
  const colleagues = customers.find(({ adviserId }) => adviserId !== example.adviser.id)!;
  const planned = [
    ...exampleCustomerReminders.map((plan) => createReminder(first!, plan, calendar)),
    ...otherCustomersReminders.map((plan, index) => createReminder(others[index % others.length]!, plan, calendar)),
    createReminder(colleagues, [3, 10, 0, 1, (name) => `致电${name}`], calendar),
  ];
  return planned.map((reminder, index) => ({ id: firstId.calendarEntry + index, ...reminder }));
}

function createReminder(
  { id, adviserId, name }: Customer,
  [daysAhead, hour, minute, type, memo]: PlannedReminder,
  calendar: Calendar,
): Omit<Reminder, "id"> {
  // Today has reminders even if it is a holiday.
  const time = daysAhead === 0 ? new Date(calendar.now).setHours(hour, minute, 0, 0) : calendar.daysAgoOnWorkday(-daysAhead, hour, minute);
  return { adviserId, customerId: id, type, memo: memo(name), time };
}
