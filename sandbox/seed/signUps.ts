import { enumType } from "@/common/enumType";
import type { Activity } from "./activities";
import { DAY, type Calendar } from "./calendar";
import type { Customer } from "./customers";
import { example, firstId } from "./examples";
import { randomOf } from "./random";

/** A customer whom the adviser has announced for an activity. */
export interface SignUp {
  id: number;
  activityNo: string;
  customerId: number;
  adviserId: number;
  time: number;
  /** A value of `activitySignupStatus`. */
  status: string;
}

const { PENDING, PASSED } = enumType.activitySignupStatus;

export function seedSignUps(customers: Customer[], activities: Activity[], calendar: Calendar): SignUp[] {
  const random = randomOf("sign-ups");
  const offered = activities.filter(({ isWithdrawn }) => !isWithdrawn);
  return customers
    .filter(({ id, former }) => id !== example.idleCustomer.id && !former)
    .flatMap((customer) => {
      const visited = customer.id === example.customer.id ? offered.slice(0, 3) : offered.filter(() => random.chance(0.1));
      return visited.map((activity) => ({
        activityNo: activity.no,
        customerId: customer.id,
        adviserId: customer.adviserId,
        time: Math.min(activity.start, calendar.now) - random.int(1, 15) * DAY,
        status: activity.end < calendar.now || random.chance(0.5) ? PASSED : PENDING,
      }));
    })
    .map((signUp, index) => ({ id: firstId.signUp + index, ...signUp }));
}
