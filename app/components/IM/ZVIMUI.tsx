import { type Ref, useImperativeHandle, useLayoutEffect, useRef, useState } from "react";
import type { ChatMessage } from "@/net/records/ChatMessage";
import { InputView, type InputViewHandle, type InputViewProps } from "./InputView";
import { MessageList, type MessageListHandle, type MessageListProps } from "./MessageList";
import { itemOf, type MessageListItem } from "./MessageListItem";
import { SendTools } from "./SendTools";
import { useAboveKeyboard } from "./useAboveKeyboard";
import styles from "./ZVIMUI.module.css";

/** What the owner of a chat window does with its rows. An `id` that no row has changes nothing. */
export interface ZVIMUIHandle {
  /** Older ones, the oldest first. What shows keeps its place. */
  insertMessagesToTop(messages?: readonly ChatMessage[]): void;
  /** Scrolls to the newest one. */
  appendMessages(messages?: readonly ChatMessage[]): void;
  /** Takes the place of the row with its `id`. */
  updateMessage(message: ChatMessage): void;
  removeMessage(message: Pick<ChatMessage, "id">): void;
  removeAllMessage(): void;
  sendText(): void;
  /** Emoticons go in here, and the delete key's presses. */
  readonly inputView: InputViewHandle;
}

type ListSettings = Omit<MessageListProps, "messageList" | "ref">;
type InputSettings = Omit<InputViewProps, "onChangeText" | "onFocus" | "ref">;

export interface ZVIMUIProps extends ListSettings, InputSettings {
  /** Shown at first. What changes later goes through the handle. */
  initialMessages?: readonly ChatMessage[];
  onSendText?: (text: string) => void;
  onAddClick?: () => void;
  onEmotionsClick?: () => void;
  onInputFocus?: () => void;
  ref?: Ref<ZVIMUIHandle>;
}

/** A chat's window: its messages, and below them the field to write the next one. */
export function ZVIMUI(props: ZVIMUIProps) {
  const { initialMessages = [], onSendText, onAddClick, onEmotionsClick, onInputFocus, ref, ...settings } = props;
  const { textInputProps, maxInputViewHeight, inputViewStyle, onInputViewSizeChanged, ...others } = settings;
  const { renderLeft, renderRight, renderTextInput, renderBottom, ...listSettings } = others;
  const [messageList, setMessageList] = useState<readonly MessageListItem[]>(() => initialMessages.map(itemOf));
  const [canSend, setCanSend] = useState(false);
  const [appended, setAppended] = useState(0);
  const place = useRef<HTMLDivElement>(null);
  const list = useRef<MessageListHandle>(null);
  const input = useRef<InputViewHandle>(null);

  useAboveKeyboard(place);
  useLayoutEffect(() => {
    if (appended > 0) list.current!.scrollToEnd(true);
  }, [appended]);

  const sendText = () => {
    const { text, changeText } = input.current!;
    if (text === "") return;
    onSendText?.(text);
    changeText("");
  };
  useImperativeHandle(ref, () => ({
    ...messageOperations(setMessageList, () => setAppended((count) => count + 1)),
    sendText,
    get inputView() {
      return input.current!;
    },
  }));

  return (
    <div ref={place} className={styles.window}>
      <div className={styles.list}>
        <MessageList {...listSettings} ref={list} messageList={messageList} />
      </div>
      <InputView
        {...{ textInputProps, maxInputViewHeight, inputViewStyle, onInputViewSizeChanged, renderLeft, renderTextInput, renderBottom }}
        ref={input}
        renderRight={
          renderRight ?? (() => <SendTools canSend={canSend} onSend={sendText} onAddClick={onAddClick} onEmotionsClick={onEmotionsClick} />)
        }
        onChangeText={(text) => setCanSend(text !== "")}
        onFocus={onInputFocus}
      />
    </div>
  );
}

type Change = (change: (items: readonly MessageListItem[]) => readonly MessageListItem[]) => void;

function messageOperations(change: Change, onAppended: () => void) {
  return {
    insertMessagesToTop: (messages: readonly ChatMessage[] = []) => change((items) => [...messages.map(itemOf), ...items]),
    appendMessages: (messages: readonly ChatMessage[] = []) => {
      change((items) => [...items, ...messages.map(itemOf)]);
      onAppended();
    },
    updateMessage: (message: ChatMessage) =>
      change((items) => items.map((item) => (item.values.id === message.id ? itemOf(message) : item))),
    removeMessage: ({ id }: Pick<ChatMessage, "id">) => change((items) => items.filter((item) => item.values.id !== id)),
    removeAllMessage: () => change(() => []),
  };
}
