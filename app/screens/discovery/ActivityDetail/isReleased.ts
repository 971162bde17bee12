import type { Activity } from "@/net/records/Activity";

const RELEASED = 1;

/** False for an activity that the enterprise has withdrawn. */
export const isReleased = ({ releaseStatus }: Activity): boolean => releaseStatus === RELEASED;
