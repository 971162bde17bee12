import type { StartedShare } from "./StartedShare";

/** What goes out to WeChat as a card with a picture, and the share that it belongs to. */
export interface SharedCard {
  share: StartedShare;
  title: string;
  text?: string;
  /** The address of its picture. */
  img?: string;
  url?: string;
  /** The page of a mini-program that goes out in the link's place. */
  page?: string;
  /** The picture of that page's code, where it has been made already. */
  code?: string;
}
