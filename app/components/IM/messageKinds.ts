import { asString } from "@/common/asString";
import { imgAddressOf, isImgMsgText } from "@/common/objectUtils/chatTexts";
import type { ChatMessage } from "@/net/records/ChatMessage";

/** What a message of a chat is, with what its kind brings. */
export type MessageContent =
  | { kind: "text"; text: string }
  /** One that `isWhole` is shown uncut, and nothing is said beside it. */
  | { kind: "picture"; address: string; isWhole: boolean }
  /** What the platform itself says, such as who came. */
  | { kind: "notice"; text: string }
  /** Of a kind that only a later version of the app knows. */
  | { kind: "other" };

type Told = Pick<ChatMessage, "systemNotify" | "msgText" | "msgType" | "mediaPath">;

export function contentOf({ systemNotify, msgText, msgType, mediaPath }: Told): MessageContent {
  if (msgType === "image") return { kind: "picture", address: asString(mediaPath) ?? "", isWhole: true };
  if (systemNotify === "system") return { kind: "notice", text: msgText };
  if (systemNotify !== "normal") return { kind: "other" };
  return isImgMsgText(msgText) ? { kind: "picture", address: imgAddressOf(msgText), isWhole: false } : { kind: "text", text: msgText };
}

type Answers<Answer, Message> = {
  readonly [Kind in MessageContent["kind"]]: (content: Extract<MessageContent, { kind: Kind }>, message: Message) => Answer;
};

/** Whatever differs by the kind of a message is a table of this form: with a kind missing it doesn't compile. */
export const byKind =
  <Answer, Message extends Told = Told>(answers: Answers<Answer, Message>) =>
  (message: Message): Answer => {
    const content = contentOf(message);
    const answer = answers[content.kind] as (content: MessageContent, message: Message) => Answer;
    return answer(content, message);
  };
