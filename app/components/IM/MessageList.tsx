import { type CSSProperties, memo, type Ref, useEffectEvent, useImperativeHandle, useLayoutEffect, useRef, useState } from "react";
import type { ChatMessage } from "@/net/records/ChatMessage";
import { PullToRefresh } from "../PullToRefresh/PullToRefresh";
import { useResize } from "../scrolling/useResize";
import { MessageRow, type MessageRowProps } from "./MessageRow";
import styles from "./MessageList.module.css";

export interface MessageListHandle {
  scrollToIndex(index: number, animated?: boolean): void;
  scrollToItem(item: ChatMessage): void;
  scrollToTop(animated?: boolean): void;
  scrollToEnd(animated?: boolean): void;
  /** Both are counted from the top left corner of the first row. */
  scrollToOffset(x: number, y: number): void;
}

export interface MessageListProps extends Omit<MessageRowProps, "message" | "before"> {
  /** The oldest first. */
  messageList: readonly ChatMessage[];
  /** Pulled down at its top. The indicator stays until the promise is settled. */
  onPullToRefresh?: () => Promise<void> | void;
  /** A finger has come down anywhere within the list. Told once it lifts or scrolls: what closes then moves nothing from under it. */
  onListContainerClick?: () => void;
  /** Of what scrolls. */
  messageListStyle?: CSSProperties;
  /** Where it begins, counted from the first row; without it, at the newest one. */
  initialOffset?: number;
  ref?: Ref<MessageListHandle>;
}

export const MessageList = memo(function MessageList(props: MessageListProps) {
  const { messageList, onPullToRefresh, onListContainerClick, messageListStyle, initialOffset, ref, ...settings } = props;
  const { area, rows, isAtTop, look, letGo } = useScrolling(messageList, initialOffset, ref);
  return (
    <PullToRefresh onRefresh={async () => onPullToRefresh?.()} disabled={!isAtTop}>
      <div
        ref={area}
        className={styles.area}
        onScroll={look}
        onPointerDown={letGo}
        onPointerUp={onListContainerClick}
        onPointerCancel={onListContainerClick}
      >
        <div ref={rows} className={styles.rows} style={messageListStyle}>
          {messageList.map((message, index) => (
            <MessageRow key={message.id} {...settings} message={message} before={messageList[index - 1]} />
          ))}
        </div>
      </div>
    </PullToRefresh>
  );
});

function useScrolling(items: readonly ChatMessage[], initialOffset?: number, ref?: Ref<MessageListHandle>) {
  const area = useRef<HTMLDivElement>(null);
  const rows = useRef<HTMLDivElement>(null);
  const [isAtTop, setAtTop] = useState(true);
  /** Sent to the newest row, the list stays there until it is touched: the browser stops short if it gets lower on the way. */
  const staysAtEnd = useRef(false);

  const scrollTo = (top: number, animated = false) => {
    staysAtEnd.current = top === 0;
    area.current!.scrollTo({ top, behavior: animated ? "smooth" : "instant" });
  };
  const scrollToIndex = (index: number, animated?: boolean) => {
    const row = rows.current!.children[index];
    if (row instanceof HTMLElement) scrollTo(row.offsetTop - rows.current!.offsetTop - hiddenHeight(area.current!), animated);
  };
  const scrollToOffset = (_x: number, y: number) => scrollTo(y - hiddenHeight(area.current!));
  useImperativeHandle(ref, () => ({
    scrollToIndex,
    scrollToItem: (item) => scrollToIndex(items.indexOf(item)),
    scrollToTop: (animated) => scrollTo(-hiddenHeight(area.current!), animated),
    scrollToEnd: (animated) => scrollTo(0, animated),
    scrollToOffset,
  }));

  const begin = useEffectEvent(() => initialOffset !== undefined && scrollToOffset(0, initialOffset));
  useLayoutEffect(() => void begin(), []);
  const look = () => setAtTop(hiddenHeight(area.current!) + area.current!.scrollTop < 1);
  useLayoutEffect(look);
  const fit = () => {
    if (staysAtEnd.current) scrollTo(0);
    look();
  };
  useResize(() => area.current!, fit);
  return { area, rows, isAtTop, look, letGo: () => void (staysAtEnd.current = false) };
}

/** How far the area can be scrolled. */
const hiddenHeight = ({ scrollHeight, clientHeight }: Element) => scrollHeight - clientHeight;
