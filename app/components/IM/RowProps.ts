import type { CSSProperties, ReactNode } from "react";
import type { ChatMessage } from "@/net/records/ChatMessage";
import type { Id } from "@/net/records/Id";

type Draw = (row: RowProps) => ReactNode;
type Answer = (row: RowProps) => void;

/** A message with all that its row is drawn from. The callbacks and the drawers get a copy. */
export interface RowProps extends ChatMessage {
  /** Who looks at the chat: their own messages stand on the right. */
  user?: { id?: Id } | null;
  showTime?: boolean;
  showUserName?: boolean;
  messageStyle?: CSSProperties;
  stateContainerStyles?: CSSProperties;
  avatarContainerStyles?: CSSProperties;

  messageContent?: Draw;
  avatarContent?: Draw;
  /** These take the place of the row's own parts. */
  renderTime?: Draw;
  renderUserName?: Draw;
  renderAvatar?: Draw;
  renderStateView?: Draw;

  onMsgClick?: Answer;
  onAvatarClick?: Answer;
  onStatusViewClick?: Answer;
  onMsgContentClick?: Answer;
  onMsgContentLongClick?: Answer;
}
