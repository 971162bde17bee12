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

/** The reminders of `example.customer`. One of them is the first of today. */
const exampleCustomerReminders: PlannedReminder[] = [
  [0, 9, 30, 1, (name) => `与${name}电话沟通季度持仓`],
  [0, 20, 0, 2, (name) => `${name}想了解下一期稳盈季季鑫，准备好收益测算`],
  [5, 14, 30, 1, (name) => `${name}到访，预订二楼会客室，请备好书面材料`],
  [-9, 15, 0, 99, (name) => `给${name}寄送年度资产报告`],
];

const otherCustomersReminders: PlannedReminder[] = [
  [-24, 10, 0, 1, (name) => `回访${name}，确认资料已收到`],
  [-12, 16, 0, 2, (name) => `${name}在他行的理财到期，准备替代方案`],
  [-6, 11, 0, 1, (name) => `邀请${name}参加资产配置沙龙`],
  [-3, 9, 0, 99, (name) => `为${name}准备风险测评链接`],
  [-1, 17, 30, 1, (name) => `${name}下班后来电，解答保单疑问`],
  [0, 22, 0, 1, (name) => `给${name}发送明早的财经早报`],
  [1, 10, 0, 2, (name) => `与${name}确认家族信托的设立意向`],
  [1, 15, 0, 1, (name) => `为${name}挑选新年贺卡`],
  [2, 9, 30, 99, (name) => `整理${name}的开户资料`],
  [4, 11, 0, 2, (name) => `${name}关注海外资产配置，发送产品介绍`],
  [7, 10, 30, 1, (name) => `陪${name}到网点办理业务`],
  [7, 16, 0, 1, (name) => `电话询问${name}对上次活动的感受`],
  [9, 14, 0, 2, (name) => `${name}在他行的定期存款到期，推荐短期产品`],
  [13, 9, 0, 99, (name) => `更新${name}的联系方式`],
  [16, 15, 30, 1, (name) => `与${name}喝下午茶`],
  [22, 10, 0, 2, (name) => `跟进${name}的追加投资计划`],
  [29, 9, 30, 1, (name) => `与${name}一起梳理家庭资产`],
  [36, 14, 0, 99, (name) => `提醒${name}更新身份证件`],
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
  const day = new Date(calendar.now);
  const time = new Date(day.getFullYear(), day.getMonth(), day.getDate() + daysAhead, hour, minute).getTime();
  return { adviserId, customerId: id, type, memo: memo(name), time };
}
