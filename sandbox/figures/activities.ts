import type { State } from "../seed";
import type { Activity } from "../seed/activities";

/** Whatever lists, searches or recommends activities leaves out those that were withdrawn. */
export const listedActivities = ({ activities }: State): Activity[] => activities.filter(({ isWithdrawn }) => !isWithdrawn);

export const listedActivity = (state: State, named: unknown): Activity | undefined =>
  listedActivities(state).find(({ no }) => no === named);
