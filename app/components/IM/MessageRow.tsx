import { memo, type ReactNode } from "react";
import type { ChatMessage } from "@/net/records/ChatMessage";
import { Event } from "./Event";
import { Message } from "./Message";
import { MessageTextContent } from "./MessageTextContent";
import type { RowProps, RowSettings } from "./RowProps";
import { hasTimeLabel } from "./timeLabels";

/** What a chat window keeps for each row. */
export interface MessageListItem {
  type?: string;
  values: ChatMessage;
}

export interface MessageRowProps extends RowSettings {
  item: MessageListItem;
  /** The row above. */
  before?: MessageListItem;
  /** What it draws stands in place of the usual row. */
  renderRow?: (message: ChatMessage) => ReactNode;
}

const FIRST_ROW = { marginTop: 16 };

const drawText = (row: RowProps) => <MessageTextContent {...row} />;

/** One row of a chat window, by its type. One of an unknown type is empty, but counts where the list scrolls to a row. */
export const MessageRow = memo(function MessageRow({ item, before, renderRow, ...settings }: MessageRowProps) {
  const drawn = renderRow?.({ ...item.values });
  if (drawn) return drawn;
  const showTime = hasTimeLabel(item.values, before?.values);
  const row = { ...item.values, ...settings, showTime, messageStyle: before ? undefined : FIRST_ROW };
  if (item.type === "system") return <Event {...row} />;
  return item.type === "normal" ? <Message {...row} messageContent={drawText} /> : <div />;
});
