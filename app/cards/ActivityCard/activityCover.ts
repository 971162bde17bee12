import { image } from "@/common";
import type { Activity } from "@/net/records/Activity";

/** Returns the activity's picture, or a default one. */
export const activityCover = ({ pictureUrl }: Pick<Activity, "pictureUrl">) =>
  pictureUrl ? { uri: pictureUrl } : image.discovery.defaultActivity;
