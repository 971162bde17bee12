import type { Calendar } from "./calendar";
import type { Customer } from "./customers";
import { example, firstId } from "./examples";
import type { Product } from "./products";
import type { Reservation } from "./reservations";

/** The message centre's own types, beside those of `pushType` that it shares. */
const remindType = { BIRTHDAY: 4, SERVICE: 5, RESERVATION: 6, CUSTOMER: 7, MARKET_ACTIVITY: 15, OTHERS: 99 };

/** An entry of an adviser's message centre. */
export interface Message {
  id: number;
  adviserId: number;
  remindType: number;
  memo: string;
  time: number;
  read: boolean;
  /** What it is about; the fields depend on the type. */
  params: Record<string, unknown>;
}

export function seedMessages(customers: Customer[], products: Product[], reservations: Reservation[], calendar: Calendar): Message[] {
  const own = customers.filter((customer) => customer.adviserId === example.adviser.id);
  const nameOf = new Map(customers.map((customer) => [customer.id, customer.name]));
  const entries = [
    ...reservations
      .filter((reservation) => reservation.adviserId === example.adviser.id)
      .map(({ no, status, createTime, customerId }) => ({
        remindType: remindType.RESERVATION,
        memo: `${nameOf.get(customerId) || "未实名客户"}提交了预约单 ${no}`,
        time: createTime,
        params: { no, status },
      })),
    ...own
      .filter((customer) => hasBirthdaySoon(customer, calendar))
      .map((customer, index) => ({
        remindType: remindType.BIRTHDAY,
        memo: `${customer.name || "未实名客户"}的生日快到了，记得送上祝福`,
        time: calendar.daysAgo(index, 8),
        params: { id: customer.id },
      })),
    ...own
      .filter(({ authStatus }) => authStatus === 2)
      .slice(9, 12)
      .map((customer, index) => ({
        remindType: remindType.CUSTOMER,
        memo: `${customer.name}已完成实名认证`,
        time: calendar.daysAgo(index + 1, 15),
        params: { id: customer.id },
      })),
    ...products.slice(0, 1).map(({ id, name, family }) => ({
      remindType: remindType.SERVICE,
      memo: `${name}开始募集`,
      time: calendar.daysAgo(1, 9),
      params: { id, name, firstProperty: family, newTemplate: 1 },
    })),
    {
      remindType: remindType.MARKET_ACTIVITY,
      memo: "您报名的活动将于本周六下午开始",
      time: calendar.daysAgo(2, 18),
      params: { no: example.activityNo },
    },
  ];
  return entries
    .toSorted((a, b) => b.time - a.time)
    .map((entry, index) => ({ id: firstId.message + index, adviserId: example.adviser.id, read: index > 12, ...entry }));
}

function hasBirthdaySoon({ birthday = 0 }: Customer, { now }: Calendar): boolean {
  const next = new Date(birthday);
  next.setFullYear(new Date(now).getFullYear());
  if (next.getTime() < now) next.setFullYear(next.getFullYear() + 1);
  return next.getTime() - now < 30 * 24 * 3_600_000;
}
