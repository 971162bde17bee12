import type { DateValue } from "./DateValue";
import type { Id } from "./Id";

/** A chat message, in the history and on the screen. `contentOf` determines its kind. */
export interface ChatMessage {
  /** The server's id, or one that begins with "custom-" for a message written on this phone. */
  id: string;
  /** "system" for a notice, "normal" for all other messages. */
  systemNotify?: string;
  /** May contain codes such as "[微笑]". "[!address]" is a picture. A notice may end with "[title](action)". */
  msgText: string;
  createTime?: DateValue;
  /** The author's id, if the author is an adviser. */
  fromUserId?: Id;
  fromNick?: string;
  fromImage?: string;
  status?: "send_going" | "send_failed" | "send_succeed";
  imageUploadStatus?: "uploading" | "success" | "failed";
  /** Identifies a message that was written on this phone: its copy in the history has the same value. Ends in 0 for notices. */
  random?: number | string;
  /** "image" for a picture whose address is `mediaPath`. */
  msgType?: string;
  mediaPath?: string;
}
