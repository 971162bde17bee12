import type { ShareContext } from "@/net/links";
import type { StartedShare } from "@/screen/services/StartedShare";

/** Who passes something on, and as which share: that makes its link, its code and its record. */
export interface StartedShareContext extends ShareContext {
  share: StartedShare;
}

/** The share may still be on its way. */
export interface PendingShareContext extends Omit<StartedShareContext, "share"> {
  share: StartedShare | Promise<StartedShare>;
}
