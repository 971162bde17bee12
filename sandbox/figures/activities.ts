import type { State } from "../seed";
import type { Activity } from "../seed/activities";
import type { SignUp } from "../seed/signUps";

/** Whatever lists, searches or recommends activities leaves out those that were withdrawn. */
export const listedActivities = ({ activities }: State): Activity[] => activities.filter(({ isWithdrawn }) => !isWithdrawn);

export const listedActivity = (state: State, named: unknown): Activity | undefined =>
  listedActivities(state).find(({ no }) => no === named);

/** The sign-up of a customer for an activity: there is one at most. */
export const signUpFor = ({ signUps }: State, activityNo: string, customerId: number): SignUp | undefined =>
  signUps.find((signUp) => signUp.activityNo === activityNo && signUp.customerId === customerId);
