import type { ReactNode } from "react";
import type { ChatMessage } from "@/net/records/ChatMessage";
import { RoundPicture } from "../RoundPicture/RoundPicture";
import { Event } from "./Event";
import { Message } from "./Message";
import { MessageImageContent } from "./MessageImageContent";
import { MessageTextContent } from "./MessageTextContent";
import type { RowProps } from "./RowProps";

const user = { id: 101 };
const own = { fromUserId: 101, fromNick: "林晓峰", fromImage: "/pictures/avatar/陈立群.svg" };
const other = { fromNick: "海阔天空", fromImage: "/pictures/avatar/周雅琴.svg" };

const talk = (...rows: ReactNode[]) => <div style={{ padding: "16px 0", background: "var(--color-body)" }}>{rows}</div>;

let rows = 0;
const row = (msgText: string, settings: Partial<RowProps> = other): ReactNode => {
  const message: ChatMessage = { id: `${++rows}`, msgText, createTime: "2026-01-10 09:05:00" };
  return (
    <Message
      key={message.id}
      {...message}
      {...settings}
      user={user}
      avatarContent={({ fromImage }) => <RoundPicture uri={fromImage} size={42} />}
      messageContent={settings.messageContent ?? ((content) => <MessageTextContent {...content} />)}
    />
  );
};

export default {
  文字和表情: talk(
    row("在吗", { ...other, showTime: true }),
    row("想问一下，上次说的稳健型组合现在还能买吗？我爱人也想了解一下[微笑]"),
    row("在的[微笑]可以的，今天下午三点前都能申购。", own),
    row("[强][强][强]"),
    row("资料在这里：https://tavix.example/products/stable-portfolio-2026?from=chat&reader=900001。有问题随时找我", own),
    row("Pneumonoultramicroscopicsilicovolcanoconiosis".repeat(3)),
    row("好", own),
  ),
  "群聊、图片和失败": talk(
    row("大家好，这是今天的早报", { ...other, showUserName: true }),
    row("[!/pictures/avatar/周雅琴.svg]", { ...other, fromNick: "", showUserName: true }),
    row("[!/pictures/avatar/陈立群.svg]", { ...own, showUserName: true, imageUploadStatus: "failed" }),
    row("电梯里没有信号", { ...own, status: "send_failed" }),
    row("正在发送", { ...own, status: "send_going" }),
    row("", { ...other, mediaPath: "/pictures/avatar/周雅琴.svg", messageContent: (content) => <MessageImageContent {...content} /> }),
  ),
  通知: talk(
    <Event key="1" id="e1" msgText="张三加入群聊" createTime="2026-01-10 09:05:00" showTime />,
    <Event key="2" id="e2" msgText="对方已添加您为理财顾问，快去看看吧[查看客户](action://customer/list)" />,
    <Event key="3" id="e3" msgText={"郑鹏飞将群名改为“稳健理财交流与资产配置学习小组（二）”，".repeat(2)} />,
  ),
};
