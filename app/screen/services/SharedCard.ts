import type { StartedShare } from "./StartedShare";

/** The card with a picture that is sent to WeChat, and the share that it belongs to. */
export interface SharedCard {
  share: StartedShare;
  title: string;
  text?: string;
  /** The address of the card's picture. */
  img?: string;
  url?: string;
  /** The page of a mini-program, which is sent instead of the link. */
  page?: string;
  /** The picture of the mini-program code that opens `page`, if it has already been made. */
  code?: string;
}
