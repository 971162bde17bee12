import { GlobalNotification } from "@/common";
import type { HeadlineComment, HeadlineItem } from "@/net/records/Headline";

/** What the pages that edit the paper's headline tell the open paper, once it is saved. */
export interface PaperChanges {
  REPLACE: HeadlineItem;
  COMMENT: HeadlineComment;
}

export function tellPaper<Kind extends keyof PaperChanges>(kind: Kind, change: PaperChanges[Kind]): void {
  GlobalNotification.updateheadlineFinanceListeners(kind, change);
}

/** Answers how to stop listening. */
export function onPaperChange(listeners: { [Kind in keyof PaperChanges]: (change: PaperChanges[Kind]) => void }): () => void {
  return GlobalNotification.addheadlineFinanceListeners((kind, change) => {
    if (kind === "REPLACE") listeners.REPLACE(change as HeadlineItem);
    else listeners.COMMENT(change as HeadlineComment);
  });
}
