import type { ReactNode } from "react";
import type { ChatMessage } from "@/net/records/ChatMessage";
import type { EventProps } from "./Event";
import type { MessageTextContentProps } from "./MessageTextContent";
import type { RowProps } from "./RowProps";

type Shared =
  | "user"
  | "showUserName"
  | "avatarContent"
  | "stateContainerStyles"
  | "avatarContainerStyles"
  | "onMsgClick"
  | "onMsgContentClick"
  | "onMsgContentLongClick"
  | "onAvatarClick"
  | "onStatusViewClick";

/**
 * What a chat window's owner says about all rows. As long as it hands over the same functions and objects, a row is
 * drawn anew only for a change of its own.
 */
export interface MessageRowProps
  extends Pick<RowProps, Shared>, Pick<EventProps, "onActionEventClick">, Pick<MessageTextContentProps, "onLinkTextClick"> {
  /** What it draws stands in place of the usual row. */
  renderRow?: (message: ChatMessage) => ReactNode;
}
