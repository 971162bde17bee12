import type { DateValue } from "./DateValue";
import type { Id } from "./Id";

export interface LiveShow {
  id: Id;
  title?: string;
  /** The cover. The replies of the marketing centre name it `picture`. */
  url?: string;
  picture?: string;
  /** A ready-made share poster. */
  poster?: string;
  briefIntroduction?: string;
  /** HTML. */
  introduction?: string;
  startTime?: DateValue;
  startTimeStr?: string;
  speaker?: string;
  /** 1 announced, 2 live, 3 ended, 4 replay. */
  liveStatus?: number;
  liveStatusStr?: string;
  /** The address of the page that plays the show. */
  liveUrl?: string;
  /** 1 if it may be shared. */
  shareStatus?: number;
  /** 2 while released. */
  releaseStatus?: number;
  /** Loaded with `liveShowDetailAttachment`. */
  attachments?: LiveShowAttachment[];
}

export interface LiveShowAttachment {
  name?: string;
  url: string;
}
