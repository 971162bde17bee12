import type { ShareContext } from "@/net/links";
import type { StartedShare } from "@/screen/services/StartedShare";

/** The adviser who shares, and the share, which creates the link, the scannable code and the record. */
export interface StartedShareContext extends ShareContext {
  share: StartedShare;
}

/** Like `StartedShareContext`, but the share may not have been created yet. */
export interface PendingShareContext extends Omit<StartedShareContext, "share"> {
  share: StartedShare | Promise<StartedShare>;
}
