import type { LiveShow } from "@/net/records/LiveShow";

/** What the record of a share says of a live show. */
export const liveShowRecord = ({ id, title }: LiveShow) => ({ "respondent.realm": "LIVE", "respondent.entityId": id, title });
