import { imgAddressOf, isImgMsgText } from "@/common/objectUtils/chatTexts";
import { asString } from "@/common/outsideValues";
import type { ChatMessage } from "@/net/records/ChatMessage";

/** The content of a chat message, by its kind. */
export type MessageContent =
  | { kind: "text"; text: string }
  /** With `isWhole`, the picture isn't cropped, and shows without time and name. */
  | { kind: "picture"; address: string; isWhole: boolean }
  /** A notice by the platform, for example that somebody has joined. */
  | { kind: "notice"; text: string }
  /** A kind that this version of the app doesn't support. */
  | { kind: "other" };

type MessageFields = Pick<ChatMessage, "systemNotify" | "msgText" | "msgType" | "mediaPath">;

export function contentOf({ systemNotify, msgText, msgType, mediaPath }: MessageFields): MessageContent {
  if (msgType === "image") return { kind: "picture", address: asString(mediaPath) ?? "", isWhole: true };
  if (systemNotify === "system") return { kind: "notice", text: msgText };
  if (systemNotify !== "normal") return { kind: "other" };
  return isImgMsgText(msgText) ? { kind: "picture", address: imgAddressOf(msgText), isWhole: false } : { kind: "text", text: msgText };
}

type HandlersByKind<Result, Message> = {
  readonly [Kind in MessageContent["kind"]]: (content: Extract<MessageContent, { kind: Kind }>, message: Message) => Result;
};

/** Returns a function that calls the handler for a message's kind. A missing handler doesn't compile. */
export const byKind =
  <Result, Message extends MessageFields = MessageFields>(handlers: HandlersByKind<Result, Message>) =>
  (message: Message): Result => {
    const content = contentOf(message);
    const handler = handlers[content.kind] as (content: MessageContent, message: Message) => Result;
    return handler(content, message);
  };
