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
  /** The message above. */
  before?: ChatMessage;
  /** Draws a row in another way. If it returns nothing, the usual row shows. */
  renderRow?: (message: ChatMessage) => ReactNode;
}

const FIRST_ROW_STYLE = { marginTop: 16 };

/** A picture that isn't cropped shows only the avatar beside it, and can't be pressed. */
const PICTURE_ONLY = { showTime: false, showUserName: false, onMsgContentClick: undefined, onMsgContentLongClick: undefined };

const drawRow = byKind<ReactElement, RowProps>({
  text: (_, row) => <Message {...row} messageContent={() => <MessageTextContent {...row} />} />,
  picture: ({ address, isWhole }, row) =>
    isWhole ? (
      <Message {...row} {...PICTURE_ONLY} messageContent={() => <MessageImageContent mediaPath={address} />} />
    ) : (
      <Message {...row} messageContent={() => <PictureText {...row} address={address} />} />
    ),
  notice: (_, row) => <Event {...row} />,
  // Empty, but needed: `scrollToIndex` counts the elements.
  other: () => <div />,
});

/** One row of a chat window. */
export const MessageRow = memo(function MessageRow({ message, before, renderRow, ...settings }: MessageRowProps) {
  const drawn = renderRow?.({ ...message });
  if (drawn) return drawn;
  const showTime = hasTimeLabel(message, before);
  return drawRow({ ...message, ...settings, showTime, messageStyle: before ? undefined : FIRST_ROW_STYLE });
});
