import { enumType } from "@/common/enumType";
import type { ActivitySignupStatus } from "@/common/enumType/content";
import type { Activity } from "./activities";
import { DAY, type Calendar } from "./calendar";
import type { Customer } from "./customers";
import { example, firstId } from "./examples";
import { seededRandom } from "./random";

/** A customer's sign-up for an activity, made by the adviser. */
export interface SignUp {
  id: number;
  activityNo: string;
  customerId: number;
  adviserId: number;
  time: number;
  /** A value of `activitySignupStatus`. */
  status: ActivitySignupStatus;
  /** Information for the organisers: the customer's name, the number of people and a note. */
  name?: string;
  number?: number;
  note?: string;
}

const { PENDING, PASSED, INVALID } = enumType.activitySignupStatus;

const notes: Readonly<Record<number, string>> = {
  [example.customer.id]: "和太太一起来，请留靠前的座位。",
  [example.pendingSignUp.customerId]: "素食，下午四点前要先走。",
};

export function seedSignUps(customers: Customer[], activities: Activity[], calendar: Calendar): SignUp[] {
  const random = seededRandom("sign-ups");
  const offered = activities.filter(({ isWithdrawn }) => !isWithdrawn);
  const signUps = customers
    .filter(({ id, former }) => id !== example.idleCustomer.id && !former)
    .flatMap((customer) => {
      const visited = customer.id === example.customer.id ? offered.slice(0, 3) : offered.filter(() => random.chance(0.1));
      return visited.map((activity) => ({
        activityNo: activity.no,
        customerId: customer.id,
        adviserId: customer.adviserId,
        time: Math.min(activity.start, calendar.now) - random.int(1, 15) * DAY,
        status: activity.end < calendar.now || random.chance(0.5) ? PASSED : PENDING,
        name: customer.name,
        number: 1 + (customer.id % 3),
        note: notes[customer.id],
      }));
    });
  return [...signUps, outdatedSignUp(customers, activities)].map((signUp, index) => ({ id: firstId.signUp + index, ...signUp }));
}

/** Returns a sign-up of the former customer. */
function outdatedSignUp(customers: Customer[], activities: Activity[]): Omit<SignUp, "id"> {
  const { id: customerId, adviserId, name } = customers.find(({ id }) => id === example.formerCustomer.id)!;
  const { no: activityNo, start } = activities.find(({ no }) => no === example.pastActivityNo)!;
  return { activityNo, customerId, adviserId, time: start - 5 * DAY, status: INVALID, name, number: 1 };
}
