import { memo } from "react";
import { Event } from "./Event";
import { Message } from "./Message";
import type { MessageListItem } from "./MessageListItem";
import type { MessageRowProps } from "./MessageRowProps";
import { MessageTextContent } from "./MessageTextContent";
import type { RowProps } from "./RowProps";
import { hasTimeLabel } from "./timeLabels";

interface Props extends MessageRowProps {
  item: MessageListItem;
  /** The row above. */
  before?: MessageListItem;
}

const FIRST_ROW = { marginTop: 16 };

/** One row of a chat window, by its type. One of an unknown type takes no place. */
export const MessageRow = memo(function MessageRow({ item, before, renderRow, onActionEventClick, onLinkTextClick, ...settings }: Props) {
  const drawn = renderRow?.({ ...item.values });
  if (drawn) return drawn;
  const row = { ...item.values, showTime: hasTimeLabel(item.values, before?.values), messageStyle: before ? undefined : FIRST_ROW };
  if (item.type === "system") return <Event {...row} onActionEventClick={onActionEventClick} />;
  if (item.type !== "normal") return null;
  const drawContent = (message: RowProps) => <MessageTextContent {...message} onLinkTextClick={onLinkTextClick} />;
  return <Message {...row} {...settings} messageContent={drawContent} />;
});
