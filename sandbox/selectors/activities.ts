import { enumType } from "@/common/enumType";
import type { State } from "../seed";
import type { Activity } from "../seed/activities";
import type { SignUp } from "../seed/signUps";

/** Returns the activities that weren't withdrawn. Lists, searches and recommendations show only these. */
export const listedActivities = ({ activities }: State): Activity[] => activities.filter(({ isWithdrawn }) => !isWithdrawn);

export const listedActivity = (state: State, requestedId: unknown): Activity | undefined =>
  listedActivities(state).find(({ no }) => no === requestedId);

const { PENDING, PASSED } = enumType.activitySignupStatus;

/** Whether a sign-up counts, approved or not. Cancelled and outdated ones don't. */
export const isSignedUp = ({ status }: SignUp): boolean => status === PENDING || status === PASSED;

/** Returns the number of people who can still be signed up. It is below 0 if there are too many. */
export function freePlaces({ signUps }: State, { no, places = Infinity }: Activity): number {
  const current = signUps.filter((signUp) => signUp.activityNo === no && isSignedUp(signUp));
  return current.reduce((left, signUp) => left - peopleIn(signUp), places);
}

/** A sign-up without a number is for the customer alone. */
export const peopleIn = ({ number }: Pick<SignUp, "number">): number => Math.max(1, number || 1);

/** Returns the customer's sign-up for an activity. There is at most one. */
export const signUpFor = ({ signUps }: State, activityNo: string, customerId: number): SignUp | undefined =>
  signUps.find((signUp) => signUp.activityNo === activityNo && signUp.customerId === customerId);
