import { type Ref, useEffectEvent, useImperativeHandle, useRef, useState } from "react";
import type { ChatMessage } from "@/net/records/ChatMessage";
import { InputView, type InputViewHandle, type InputViewProps } from "./InputView";
import { MessageList, type MessageListHandle, type MessageListProps } from "./MessageList";
import { SendTools } from "./SendTools";
import { useAboveKeyboard } from "./useAboveKeyboard";
import { type MessageOperations, useMessages } from "./useMessages";
import styles from "./ZVIMUI.module.css";

export interface ZVIMUIHandle extends MessageOperations {
  sendText(): void;
  /** The handle of the text field, used to insert emoticons and to delete them. */
  readonly inputView: InputViewHandle;
}

type ListSettings = Omit<MessageListProps, "messageList" | "ref">;
type InputSettings = Omit<InputViewProps, "onChangeText" | "onFocus" | "ref">;

export interface ZVIMUIProps extends ListSettings, InputSettings {
  /** The messages shown at first. Later changes are made through the handle. */
  initialMessages?: readonly ChatMessage[];
  onSendText?: (text: string) => void;
  onAddClick?: () => void;
  onEmotionsClick?: () => void;
  onInputFocus?: () => void;
  ref?: Ref<ZVIMUIHandle>;
}

/** A chat, with its messages and the text field below them. */
export function ZVIMUI(props: ZVIMUIProps) {
  const { initialMessages, onSendText, onAddClick, onEmotionsClick, onInputFocus, ref, ...settings } = props;
  const place = useRef<HTMLDivElement>(null);
  const list = useRef<MessageListHandle>(null);
  const input = useRef<InputViewHandle>(null);
  const [canSend, setCanSend] = useState(false);
  const { messageList, operations } = useMessages(initialMessages, settings.user?.id, list);
  useAboveKeyboard(place);

  const sendText = () => {
    const { text, changeText } = input.current!;
    if (text === "") return;
    onSendText?.(text);
    changeText("");
  };
  const send = useEffectEvent(sendText);
  useImperativeHandle(
    ref,
    () => ({
      ...operations,
      sendText: () => send(),
      get inputView() {
        return input.current!;
      },
    }),
    [operations],
  );

  /** Returns a callback that first scrolls to the newest messages, so that they stay visible when the keyboard or a panel opens. */
  const scrollToNewestBefore = (callback?: () => void) => () => {
    list.current!.scrollToEnd();
    callback?.();
  };
  const tools = () => (
    <SendTools
      canSend={canSend}
      onSend={sendText}
      onAddClick={scrollToNewestBefore(onAddClick)}
      onEmotionsClick={scrollToNewestBefore(onEmotionsClick)}
    />
  );
  return (
    <div ref={place} className={styles.window}>
      <div className={styles.list}>
        <MessageList {...settings} ref={list} messageList={messageList} />
      </div>
      <InputView
        {...settings}
        ref={input}
        renderRight={settings.renderRight ?? tools}
        onChangeText={(text) => setCanSend(text !== "")}
        onFocus={scrollToNewestBefore(onInputFocus)}
      />
    </div>
  );
}
