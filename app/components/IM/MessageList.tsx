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
  /** Coordinates are relative to the top left corner of the first row. */
  scrollToOffset(x: number, y: number): void;
}

export interface MessageListProps extends Omit<MessageRowProps, "message" | "before"> {
  /** Sorted from oldest to newest. */
  messageList: readonly ChatMessage[];
  /** Called when the list is pulled down at its top. The indicator shows until the promise settles. */
  onPullToRefresh?: () => Promise<void> | void;
  /**
   * Called for a touch anywhere in the list, for example to close a panel. Called only when the finger is lifted or
   * starts to scroll, because closing a panel moves the rows under the finger.
   */
  onListContainerClick?: () => void;
  /** Style of the scrolled content. */
  messageListStyle?: CSSProperties;
  /** Initial scroll position relative to the first row. By default the list starts at the newest message. */
  initialOffset?: number;
  ref?: Ref<MessageListHandle>;
}

export const MessageList = memo(function MessageList(props: MessageListProps) {
  const { messageList, onPullToRefresh, onListContainerClick, messageListStyle, initialOffset, ref, ...settings } = props;
  const { area, rows, isAtTop, updateIsAtTop, stopFollowingEnd } = useScrolling(messageList, initialOffset, ref);
  return (
    <PullToRefresh onRefresh={async () => onPullToRefresh?.()} disabled={!isAtTop}>
      <div
        ref={area}
        className={styles.area}
        onScroll={updateIsAtTop}
        onPointerDown={stopFollowingEnd}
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
  /**
   * True after code has scrolled to the newest row, until the list is touched. Meanwhile, the list scrolls there again
   * if its height changes, because the browser may have stopped too early.
   */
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
  // The heights are whole numbers, but the scroll position isn't.
  const updateIsAtTop = () => setAtTop(hiddenHeight(area.current!) + area.current!.scrollTop < 2);
  useLayoutEffect(updateIsAtTop);
  const fit = () => {
    if (staysAtEnd.current) scrollTo(0);
    updateIsAtTop();
  };
  useResize(() => area.current!, fit);
  return { area, rows, isAtTop, updateIsAtTop, stopFollowingEnd: () => void (staysAtEnd.current = false) };
}

/** Returns how far the area can be scrolled. */
const hiddenHeight = ({ scrollHeight, clientHeight }: Element) => scrollHeight - clientHeight;
