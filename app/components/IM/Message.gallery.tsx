import type { ChatMessage } from "@/net/records/ChatMessage";
import { RoundPicture } from "../RoundPicture/RoundPicture";
import { MessageRow } from "./MessageRow";

const user = { id: 101 };
const own = { fromUserId: 101, fromNick: "林晓峰", fromImage: "/pictures/avatar/陈立群.svg" };
const other = { fromNick: "海阔天空", fromImage: "/pictures/avatar/周雅琴.svg" };
const notice = { systemNotify: "system" };

const said = (msgText: string, more: Partial<ChatMessage> = other): Omit<ChatMessage, "id"> => ({
  systemNotify: "normal",
  msgText,
  createTime: "2026-01-10 09:05:00",
  ...more,
});

const talk = (messages: Omit<ChatMessage, "id">[], showUserName = false) => {
  const rows = messages.map((message, index) => ({ ...message, id: String(index) }));
  return (
    <div style={{ display: "flow-root", background: "var(--color-body)" }}>
      {rows.map((message, index) => (
        <MessageRow
          key={message.id}
          message={message}
          before={rows[index - 1]}
          user={user}
          showUserName={showUserName}
          avatarContent={({ fromImage }) => <RoundPicture uri={fromImage} size={42} />}
        />
      ))}
    </div>
  );
};

export default {
  文字和表情: talk([
    said("在吗"),
    said("想问一下，上次说的稳健型组合现在还能买吗？我爱人也想了解一下[微笑]"),
    said("在的[微笑]可以的，今天下午三点前都能申购。", own),
    said("[强][强][强]"),
    said("资料在这里：https://tavix.example/products/stable-portfolio-2026?from=chat&reader=900001。有问题随时找我", own),
    said("Pneumonoultramicroscopicsilicovolcanoconiosis".repeat(3)),
    said("好", own),
  ]),
  "群聊、图片和失败": talk(
    [
      said("大家好，这是今天的早报"),
      said("[!/pictures/avatar/周雅琴.svg]", { ...other, fromNick: "" }),
      said("[!/pictures/avatar/陈立群.svg]", { ...own, imageUploadStatus: "failed" }),
      said("电梯里没有信号", { ...own, status: "send_failed" }),
      said("正在发送", { ...own, status: "send_going" }),
      said("", { ...other, msgType: "image", mediaPath: "/pictures/avatar/周雅琴.svg" }),
    ],
    true,
  ),
  通知: talk([
    said("张三加入群聊", notice),
    said("对方已添加您为理财顾问，快去看看吧[查看客户](action://customer/list)", notice),
    said("郑鹏飞将群名改为“稳健理财交流与资产配置学习小组（二）”，".repeat(2), notice),
  ]),
};
