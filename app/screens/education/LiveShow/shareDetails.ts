import type { LiveShow } from "@/net/records/LiveShow";
import type { ShareDetails } from "@/screen/services/StartedShare";

/** What the record of a share says of a live show. */
export const shareDetails = ({ id, title }: LiveShow): ShareDetails => ({
  "respondent.realm": "LIVE",
  "respondent.entityId": id,
  title,
});
