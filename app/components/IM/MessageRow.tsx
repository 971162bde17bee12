import { memo, type ReactElement, type ReactNode } from "react";
import type { ChatMessage } from "@/net/records/ChatMessage";
import { Event } from "./Event";
import { Message } from "./Message";
import { MessageImageContent } from "./MessageImageContent";
import { byKind } from "./messageKinds";
import { MessageTextContent } from "./MessageTextContent";
import { PictureText } from "./PictureText";
import type { RowProps, RowSettings } from "./RowProps";
import { hasTimeLabel } from "./timeLabels";

export interface MessageRowProps extends RowSettings {
  message: ChatMessage;
  /** The row above. */
  before?: ChatMessage;
  /** What it draws stands in place of the usual row. */
  renderRow?: (message: ChatMessage) => ReactNode;
}

const FIRST_ROW_STYLE = { marginTop: 16 };

/** Beside it stands only the avatar, and a press on it does nothing. */
const ALONE = { showTime: false, showUserName: false, onMsgContentClick: undefined, onMsgContentLongClick: undefined };

const drawRow = byKind<ReactElement, RowProps>({
  text: (_, row) => <Message {...row} messageContent={() => <MessageTextContent {...row} />} />,
  picture: ({ address, isWhole }, row) =>
    isWhole ? (
      <Message {...row} {...ALONE} messageContent={() => <MessageImageContent mediaPath={address} />} />
    ) : (
      <Message {...row} messageContent={() => <PictureText {...row} address={address} />} />
    ),
  notice: (_, row) => <Event {...row} />,
  // Empty, but it counts where the list scrolls to a row.
  other: () => <div />,
});

/** One row of a chat window. */
export const MessageRow = memo(function MessageRow({ message, before, renderRow, ...settings }: MessageRowProps) {
  const drawn = renderRow?.({ ...message });
  if (drawn) return drawn;
  const showTime = hasTimeLabel(message, before);
  return drawRow({ ...message, ...settings, showTime, messageStyle: before ? undefined : FIRST_ROW_STYLE });
});
