/*
 * Example chats that run without a server. `Talk` starts with the given messages, and then changes
 * the list only through the handle of `ZVIMUI`: it appends what is sent and a reply, and inserts
 * older messages on a pull.
 */
import { useRef } from "react";
import type { ChatMessage } from "@/net/records/ChatMessage";
import { ZVIMUI, type ZVIMUIHandle, type ZVIMUIProps } from "./ZVIMUI";

const user = { id: 101 };
const partner = { fromNick: "海阔天空", systemNotify: "normal" };
const own = { fromUserId: 101, fromNick: "林晓峰", systemNotify: "normal" };
/**
 * One hour before the module loads, whatever the clock says. The latest example is 620 seconds
 * after it, so it still lies in the past.
 */
const noon = Date.now() - 3_600_000;

const talk: ChatMessage[] = [
  { id: "1", systemNotify: "system", msgText: "您已添加海阔天空，现在可以开始聊天了", createTime: noon - 86_400_000 },
  { ...partner, id: "2", msgText: "您好，稳健增利一号还能预约吗？", createTime: noon },
  { ...own, id: "3", msgText: "您好[微笑]本期额度还有，起投10万元", createTime: noon + 60_000 },
  { ...partner, id: "4", msgText: "详情在哪里看？", createTime: noon + 120_000 },
  {
    ...own,
    id: "5",
    msgText: "https://www.example.com/products/1001 这里有完整的说明，包括近三年的净值表现和赎回安排",
    createTime: noon + 600_000,
  },
  { ...own, id: "6", msgText: "看完随时联系我", createTime: noon + 620_000, status: "send_failed" },
];

/**
 * Twenty messages, oldest first, one minute apart. They start 25 hours before `noon`, so even the
 * last one precedes the notice in `talk`, which is 24 hours before it. Every third is the user's
 * own.
 */
const older = (from: number): ChatMessage[] =>
  Array.from({ length: 20 }, (_, index) => ({
    ...(index % 3 ? partner : own),
    id: `older-${from + index}`,
    msgText: `更早的第 ${20 - index} 条`,
    createTime: noon - 90_000_000 + index * 60_000,
  }));

/** A chat that replies to every message, and has an endless number of older ones. */
function Talk(props: ZVIMUIProps) {
  const chat = useRef<ZVIMUIHandle>(null);
  // Supplies the numbers in the ids of new and older messages, so no id occurs twice.
  const count = useRef(0);
  const say = (sender: Partial<ChatMessage>, msgText: string) =>
    chat.current?.appendMessages([{ ...sender, id: `new-${count.current++}`, msgText, createTime: Date.now() }]);
  const send = (text: string) => {
    say(own, text);
    // The timer passes `partner` and the text on to `say`. If the chat is gone by then,
    // `chat.current` is null and nothing happens.
    setTimeout(say, 1500, partner, "收到");
  };
  const loadOlder = async () => {
    await new Promise((resolve) => setTimeout(resolve, 600));
    // Adds before reading: the first load starts at 20 or later, clear of `older-0` to `older-19`
    // in the group chat.
    chat.current?.insertMessagesToTop(older((count.current += 20)));
  };
  return (
    <div style={{ height: 560 }}>
      <ZVIMUI
        ref={chat}
        user={user}
        onSendText={send}
        onPullToRefresh={loadOlder}
        onEmotionsClick={() => chat.current?.inputView.pushEmotions("[微笑]")}
        {...props}
      />
    </div>
  );
}

export default {
  "单聊，下拉看更早的消息": <Talk initialMessages={talk} />,
  "群聊，显示姓名": <Talk initialMessages={[...older(0), ...talk]} showUserName />,
  还没有消息: <Talk />,
};
