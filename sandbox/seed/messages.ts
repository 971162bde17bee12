import dayjs from "dayjs";
import { enumType } from "@/common/enumType";
import type { Adviser } from "./advisers";
import type { Calendar } from "./calendar";
import { seedConsultations, type SharedContent } from "./consultations";
import type { Customer } from "./customers";
import { example, firstId } from "./examples";

const { MessageType, productSourse } = enumType;

/** A message that the platform creates. The message centre also shows the adviser's own reminders and new reservations. */
export interface Message {
  id: number;
  adviserId: number;
  remindType: number;
  memo: string;
  time: number;
  /** The record that the message is about, such as the `id` of a customer. The fields depend on `remindType`. */
  params: Record<string, unknown>;
  /** The path of the customer's picture, only for consultations. Empty if the customer has none. */
  picture?: string;
}

/** When an adviser last opened a category of the message centre. */
export interface ReadReceipt {
  adviserId: number;
  remindType: number;
  time: number;
}

/** All categories were last opened three working days ago. Newer messages are unread. */
export function seedReadReceipts(calendar: Calendar): ReadReceipt[] {
  const time = calendar.workdaysAgo(3);
  return Object.values(MessageType).map((remindType) => ({ adviserId: example.adviser.id, remindType, time }));
}

interface Subjects extends SharedContent {
  advisers: Adviser[];
  customers: Customer[];
}

export function seedMessages({ advisers, customers, ...content }: Subjects, calendar: Calendar): Message[] {
  const own = customers.filter(({ adviserId, former }) => adviserId === example.adviser.id && !former);
  const entries = [
    ...own.flatMap((customer) => birthdayReminder(customer, calendar)),
    ...own
      .filter(({ authStatus }) => authStatus === enumType.customerAuthStatus.VERIFIED)
      .slice(9, 12)
      .map((customer, index) => ({
        remindType: MessageType.INVITE_CUSTOMER,
        memo: `${customer.name}更新了个人资料`,
        time: calendar.daysAgo(index + 1, 12 + 3 * index, 8 + 17 * index),
        params: { id: customer.id },
      })),
    ...content.products.slice(0, 1).map(({ id, name, family }) => ({
      remindType: MessageType.SERVICE_REMIND,
      memo: `${name}追加了募集额度`,
      time: calendar.daysAgoOnWorkday(1, 9, 20),
      params: { id, name, firstProperty: family, newTemplate: 1 },
    })),
    ...notices(calendar),
    ...seedConsultations(
      own.filter(({ name }) => name),
      content,
      calendar,
    ),
  ];
  return [...entries.toSorted((a, b) => b.time - a.time), ...advisers.flatMap(cooperationReminder)].map((entry, index) => ({
    id: firstId.message + index,
    adviserId: example.adviser.id,
    ...entry,
  }));
}

/** Returns the reminder that this adviser has accepted an invitation to cooperate. It is sent to the adviser who has invited them. */
export function cooperationReminder({ id, name, cooperation }: Adviser): Omit<Message, "id">[] {
  if (!cooperation) return [];
  return [
    {
      adviserId: cooperation.adviserId,
      remindType: MessageType.COOPERATE_REMIND,
      memo: `${name}已接受您的合作邀请，成为您的合作咨询顾问`,
      time: cooperation.since,
      params: { id, name },
    },
  ];
}

/** Returns messages of types that are rare. */
const notices = (calendar: Calendar) => [
  {
    remindType: MessageType.MARKET_ACTIVITY_REMIND,
    memo: "您的客户报名的活动即将开始，请提醒客户准时到场",
    time: calendar.daysAgoOnWorkday(2, 17, 35),
    params: { no: example.activityNo },
  },
  {
    remindType: MessageType.SERVICE_REMIND,
    memo: `${example.insuranceProduct.productName}更新了投保须知，请在推荐前阅读`,
    time: calendar.daysAgoOnWorkday(0, 9, 45),
    params: { ...example.insuranceProduct, id: example.insuranceProduct.productId, source: productSourse.INSURANCE },
  },
  {
    remindType: MessageType.NOTICE,
    memo: "关于资金结算时间调整的通知：自下月起，每月最后一个工作日 15:00 后提交的预约将顺延处理，请提前告知客户",
    time: calendar.daysAgoOnWorkday(3, 11, 10),
    params: { id: firstId.notice },
  },
  {
    remindType: MessageType.POLICY_PAPER_REMIND,
    memo: `${example.customer.name}还没有签收${example.insuranceProduct.productName}的电子保单，请提醒客户查收`,
    time: calendar.daysAgoOnWorkday(4, 10, 25),
    params: {},
  },
];

/** Birthdays are announced a week before. */
const BIRTHDAY_NOTICE = 7;
/** How many days after a birthday its reminder is still listed. */
const BIRTHDAY_KEPT = 23;

function birthdayReminder({ id, name, birthday }: Customer, { now, daysAgoOnWorkday }: Calendar) {
  if (birthday === undefined) return [];
  const today = dayjs(now).startOf("day");
  const earliest = today.subtract(BIRTHDAY_KEPT, "day");
  const sameYear = dayjs(birthday).year(earliest.year());
  const next = sameYear.isBefore(earliest) ? sameYear.add(1, "year") : sameYear;
  const daysAgo = BIRTHDAY_NOTICE - next.diff(today, "day");
  if (daysAgo < 0) return [];
  const memo = `${name || "未实名客户"}的生日是${next.format("M月D日")}，记得送上祝福`;
  return [{ remindType: MessageType.BIRTHDAY_REMIND, memo, time: daysAgoOnWorkday(daysAgo, 9, id % 60), params: { id } }];
}
