import type { CSSProperties, ReactNode } from "react";
import type { ChatMessage } from "@/net/records/ChatMessage";
import type { Id } from "@/net/records/Id";

/**
 * What a chat window's owner says about all rows. As long as it hands over the same functions and objects, a row is
 * drawn anew only for a change of its own.
 */
export interface MessageRowProps {
  /** Whose messages stand on the right. */
  user?: { id?: Id } | null;
  /** Above each message, as in a group. */
  showUserName?: boolean;
  /** What it draws stands in place of the usual row. */
  renderRow?: (message: ChatMessage) => ReactNode;
  avatarContent?: (message: ChatMessage) => ReactNode;
  onMsgClick?: (message: ChatMessage) => void;
  onMsgContentClick?: (message: ChatMessage) => void;
  onMsgContentLongClick?: (message: ChatMessage) => void;
  onAvatarClick?: (message: ChatMessage) => void;
  onStatusViewClick?: (message: ChatMessage) => void;
  /** The link at the end of a notice was pressed. */
  onActionEventClick?: (piece: { title: string; action: string }) => void;
  /** A web address within a message was pressed. */
  onLinkTextClick?: (url: string) => void;
  stateContainerStyles?: CSSProperties;
  avatarContainerStyles?: CSSProperties;
}
