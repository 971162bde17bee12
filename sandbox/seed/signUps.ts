import dayjs from "dayjs";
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
  [example.customer.id]: "和太太、女儿一起来，请留靠前的座位。",
  [example.pendingSignUp.customerId]: "素食，下午四点前要先走。",
};

/** The sign-ups that are always there. */
const fixed: readonly (readonly [activityNo: string, customerId: number, status: ActivitySignupStatus])[] = [
  [example.pastActivityNo, example.formerCustomer.id, INVALID],
  [example.activityNo, example.pendingSignUp.customerId, PENDING],
  [example.activityNo, example.customer.id, PASSED],
  [example.partnersActivityNo, example.customer.id, PASSED],
  [example.partnersActivityNo, example.independentAdviser.customerId, PASSED],
];

/** Returns the sign-ups of some customers for each activity, but no more than it has places. */
export function seedSignUps(customers: Customer[], activities: Activity[], calendar: Calendar): SignUp[] {
  const random = seededRandom("sign-ups");
  // Counted from this morning, so that the sign-ups are the same at each time of the day.
  const today = dayjs(calendar.now).startOf("day");
  const signUp = ({ no, start }: Activity, customer: Customer, status: ActivitySignupStatus): Omit<SignUp, "id"> => {
    const daysAgo = Math.max(0, today.diff(dayjs(start).startOf("day"), "day")) + random.int(1, 15);
    return {
      activityNo: no,
      customerId: customer.id,
      adviserId: customer.adviserId,
      time: calendar.daysAgoOnWorkday(daysAgo, random.int(9, 17), random.int(0, 59)),
      status,
      name: customer.name,
      number: peopleWith(customer),
      note: notes[customer.id],
    };
  };

  const known = fixed.map(([no, customerId, status]) =>
    signUp(
      activities.find((activity) => activity.no === no)!,
      customers.find(({ id }) => id === customerId)!,
      status,
    ),
  );
  const guests = customers.filter(
    ({ id, adviserId, former }) => id !== example.idleCustomer.id && adviserId !== example.independentAdviser.id && !former,
  );
  // Leaves out customers who may be newer than their sign-up, which is up to 15 days before the activity, or more with free days.
  const isKnownBefore = ({ start }: Activity, { createTime }: Customer) => createTime < Math.min(start, today.valueOf()) - 30 * DAY;
  const others = activities
    .filter(({ isWithdrawn }) => !isWithdrawn)
    .flatMap((activity) => {
      const earlier = known.filter(({ activityNo }) => activityNo === activity.no);
      let places = earlier.reduce((left, { number = 1 }) => left - number, activity.places ?? Infinity);
      return guests
        .filter(({ id }) => !earlier.some(({ customerId }) => customerId === id))
        .filter((customer) => random.chance(0.08) && isKnownBefore(activity, customer) && (places -= peopleWith(customer)) >= 0)
        .map((customer) => signUp(activity, customer, activity.end < calendar.now || random.chance(0.5) ? PASSED : PENDING));
    });
  return [...known, ...others].map((one, index) => ({ id: firstId.signUp + index, ...one }));
}

const peopleWith = ({ id }: Customer) => 1 + (id % 3);
