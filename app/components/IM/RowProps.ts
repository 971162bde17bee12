import type { CSSProperties, ReactNode } from "react";
import type { ChatMessage } from "@/net/records/ChatMessage";
import type { Id } from "@/net/records/Id";
import type { ActionPiece } from "./noticePieces";

type RenderRow = (row: RowProps) => ReactNode;
type RowHandler = (row: RowProps) => void;

/** Settings for all rows of a chat. Pass the same functions and objects in every render. Otherwise all rows render again. */
export interface RowSettings {
  /** The user who reads the chat. Their own messages are on the right. */
  user?: { id?: Id } | null;
  showUserName?: boolean;
  avatarContent?: RenderRow;
  stateContainerStyles?: CSSProperties;
  avatarContainerStyles?: CSSProperties;

  onMsgClick?: RowHandler;
  onAvatarClick?: RowHandler;
  onStatusViewClick?: RowHandler;
  onMsgContentClick?: RowHandler;
  onMsgContentLongClick?: RowHandler;
  onLinkTextClick?: (url: string) => void;
  onActionEventClick?: (piece: ActionPiece) => void;
}

/** A message with everything needed to draw its row. The functions get a copy of this record. */
export interface RowProps extends ChatMessage, RowSettings {
  showTime?: boolean;
  messageStyle?: CSSProperties;
  messageContent?: RenderRow;
  /** These functions replace parts of the row. */
  renderTime?: RenderRow;
  renderUserName?: RenderRow;
  renderAvatar?: RenderRow;
  renderStateView?: RenderRow;
}
