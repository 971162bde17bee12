import type { State } from "../seed";
import type { Activity } from "../seed/activities";
import type { SignUp } from "../seed/signUps";

/** Returns the activities that weren't withdrawn. Lists, searches and recommendations show only these. */
export const listedActivities = ({ activities }: State): Activity[] => activities.filter(({ isWithdrawn }) => !isWithdrawn);

export const listedActivity = (state: State, requestedId: unknown): Activity | undefined =>
  listedActivities(state).find(({ no }) => no === requestedId);

/** Returns the customer's sign-up for an activity. There is at most one. */
export const signUpFor = ({ signUps }: State, activityNo: string, customerId: number): SignUp | undefined =>
  signUps.find((signUp) => signUp.activityNo === activityNo && signUp.customerId === customerId);
