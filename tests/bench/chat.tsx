/*
 * Shows a chat of 300 made-up messages and adds to a global count whenever a row is rendered.
 * typeInto sets this count to 0 before it types, so the rows of the first rendering don't count
 * towards a key.
 */
import { createRoot } from "react-dom/client";
import { applyTheme } from "@/common/applyTheme";
import { ZVIMUI } from "@/components/IM/ZVIMUI";
import type { ChatMessage } from "@/net/records/ChatMessage";
import "@/navigation/frame.css";
import "@/components/antdTheme";

const texts = [
  "您好，本期额度还有吗？",
  "有的[微笑]起投10万元",
  "详情在 https://www.example.com/products/1001 可以看到，包括近三年的净值表现",
];

/**
 * Messages with an odd index come from user 101, the one who is passed to the chat; the others
 * have no sender id. Index 4 gets the second text, eight minutes after the first message.
 */
const messages = Array.from({ length: 300 }, (_, index): ChatMessage => ({
  id: String(index),
  systemNotify: "normal",
  msgText: texts[index % texts.length]!,
  createTime: 1_700_000_000_000 + index * 120_000,
  fromUserId: index % 2 ? 101 : undefined,
  fromNick: "海阔天空",
}));

/** The chat calls this each time it renders a row. */
function countRow(): undefined {
  globalThis.rowsDrawn++;
}

applyTheme();
createRoot(document.getElementById("app")!).render(
  <ZVIMUI initialMessages={messages} user={{ id: 101 }} showUserName renderRow={countRow} onSendText={() => {}} />,
);
