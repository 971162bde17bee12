import { GlobalNotification } from "@/common";
import type { Unsubscribe } from "@/native/createSignal";
import type { HeadlineComment, HeadlineItem } from "@/net/records/Headline";
import type { Id } from "@/net/records/Id";

/** Changes that the adviser makes to the headline in a form. The open paper shows them at once. */
export interface PaperChanges {
  REPLACE: HeadlineItem;
  COMMENT: HeadlineComment;
}

type Listener<Change> = (change: Change, blockId: Id) => void;

/**
 * Sends a change to the open paper. Several papers can be open, for example after a push message, so `blockId`, the id of the
 * headline's block, identifies the right one.
 */
export function emitPaperChange<Kind extends keyof PaperChanges>(kind: Kind, change: PaperChanges[Kind], blockId: Id): void {
  GlobalNotification.updateheadlineFinanceListeners(kind, change, blockId);
}

export function onPaperChange(listeners: { [Kind in keyof PaperChanges]: Listener<PaperChanges[Kind]> }): Unsubscribe {
  return GlobalNotification.addheadlineFinanceListeners((kind, change, blockId) => {
    if (kind === "REPLACE") listeners.REPLACE(change as HeadlineItem, blockId);
    else listeners.COMMENT(change as HeadlineComment, blockId);
  });
}
