import type { DateValue } from "./DateValue";
import type { Id } from "./Id";

/** A message of a chat, as the history brings it and as a chat window shows it. Of which kind it is, `contentOf` tells. */
export interface ChatMessage {
  /** The server's; a message made on the phone has one that begins with "custom-". */
  id: string;
  /** "system" for a notice. */
  systemNotify?: string;
  /** May hold codes such as "[微笑]". "[!address]" is a picture; a notice may end with "[title](action)". */
  msgText: string;
  createTime?: DateValue;
  /** The writer, where that is an adviser. */
  fromUserId?: Id;
  fromNick?: string;
  fromImage?: string;
  status?: "send_going" | "send_failed" | "send_succeed";
  imageUploadStatus?: "uploading" | "success" | "failed";
  /** By this the phone's own message and its copy in the history are known as one. Ends in 0 on notices. */
  random?: number | string;
  /** "image" for a picture whose address is `mediaPath`. */
  msgType?: string;
  mediaPath?: string;
}
