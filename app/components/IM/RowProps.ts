import type { CSSProperties, ReactNode } from "react";
import type { ChatMessage } from "@/net/records/ChatMessage";
import type { Id } from "@/net/records/Id";
import type { ActionPiece } from "./noticePieces";

type Draw = (row: RowProps) => ReactNode;
type Answer = (row: RowProps) => void;

/**
 * What a chat window's owner says about all rows. As long as it hands over the same functions and objects, a row is
 * drawn anew only for a change of its own.
 */
export interface RowSettings {
  /** Who looks at the chat: their own messages stand on the right. */
  user?: { id?: Id } | null;
  showUserName?: boolean;
  avatarContent?: Draw;
  stateContainerStyles?: CSSProperties;
  avatarContainerStyles?: CSSProperties;

  onMsgClick?: Answer;
  onAvatarClick?: Answer;
  onStatusViewClick?: Answer;
  onMsgContentClick?: Answer;
  onMsgContentLongClick?: Answer;
  onLinkTextClick?: (url: string) => void;
  onActionEventClick?: (piece: ActionPiece) => void;
}

/** A message with all that its row is drawn from. The callbacks and the drawers get a copy. */
export interface RowProps extends ChatMessage, RowSettings {
  showTime?: boolean;
  messageStyle?: CSSProperties;
  messageContent?: Draw;
  /** These take the place of the row's own parts. */
  renderTime?: Draw;
  renderUserName?: Draw;
  renderAvatar?: Draw;
  renderStateView?: Draw;
}
