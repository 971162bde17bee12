import { type Ref, useEffectEvent, useImperativeHandle, useRef, useState } from "react";
import type { ChatMessage } from "@/net/records/ChatMessage";
import { InputView, type InputViewHandle, type InputViewProps } from "./InputView";
import { MessageList, type MessageListHandle, type MessageListProps } from "./MessageList";
import { SendTools } from "./SendTools";
import { useAboveKeyboard } from "./useAboveKeyboard";
import { type MessageOperations, useMessages } from "./useMessages";
import styles from "./ZVIMUI.module.css";

/** What the owner of a chat window can do with it. */
export interface ZVIMUIHandle extends MessageOperations {
  sendText(): void;
  /** Emoticons go in here, and the presses of their delete key. */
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

  /** Who begins to write looks at the newest messages, whatever then makes the list lower. */
  const toNewest = (tell?: () => void) => () => {
    list.current!.scrollToEnd(true);
    tell?.();
  };
  const tools = () => (
    <SendTools canSend={canSend} onSend={sendText} onAddClick={toNewest(onAddClick)} onEmotionsClick={toNewest(onEmotionsClick)} />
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
        onFocus={toNewest(onInputFocus)}
      />
    </div>
  );
}
