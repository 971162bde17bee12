import type { LiveShow } from "@/net/records/LiveShow";
import type { ShareDetails } from "@/screen/services/StartedShare";

/** Returns the details for the record of a live show's share. */
export const shareDetails = ({ id, title }: LiveShow): ShareDetails => ({
  "respondent.realm": "LIVE",
  "respondent.entityId": id,
  title,
});
