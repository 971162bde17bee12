import { image } from "@/common";
import type { Activity } from "@/net/records/Activity";

/** An activity's picture, and a quiet one for those without. */
export const activityCover = ({ pictureUrl }: Pick<Activity, "pictureUrl">) =>
  pictureUrl ? { uri: pictureUrl } : image.discovery.defaultActivity;
