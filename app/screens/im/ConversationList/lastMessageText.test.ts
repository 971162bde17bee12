/*
 * Checks the one-line preview of a last message with a table. Each message is described twice, as
 * if it came from a one-to-one chat and from a group, because only groups put the writer's name in
 * front.
 */
import { expect, it } from "vitest";
import type { ImNativeMessage } from "@/native/chat/ImNativeMessage";
import { lastMessageText } from "./lastMessageText";

/**
 * `rest` is spread last, so a case can replace any default, even `sender` with undefined.
 */
const text = (words: string, rest: Partial<ImNativeMessage> = {}): Partial<ImNativeMessage> => ({
  sender: "wx1",
  tMsgId: "11",
  msg: [{ type: "Text", data: words }],
  ...rest,
});
/**
 * Keeps the sender and the id, without which the preview could be empty for another reason, but
 * has no data.
 */
const element = (type: ImNativeMessage["msg"][0]["type"]): Partial<ImNativeMessage> => ({ ...text(""), msg: [{ type }] });

// The id "120" marks a text as a notice, which gets no name even in a group. The default "11" is
// an ordinary message.
it.each<[string, Partial<ImNativeMessage>, alone: string, inGroup: string]>([
  ["a text", text("在吗"), "在吗", "张三: 在吗"],
  ["a text in `content`", { ...text(""), msg: [{ type: "Text", content: "在吗" }] }, "在吗", "张三: 在吗"],
  ["an emoji", text("[微笑]"), "[微笑]", "张三: [微笑]"],
  ["a picture", text("[!https://files.example/a(1).png]"), "[图片]", "张三: [图片]"],
  ["a notice", text("李四加入了群聊", { tMsgId: "120" }), "李四加入了群聊", "李四加入了群聊"],
  ["a notice with an action", text("方案已更新[查看](action://plan?id=(7))", { tMsgId: "120" }), "方案已更新查看", "方案已更新查看"],
  ["a picture of the service's own kind", element("Image"), "[图片]", "张三: [图片]"],
  ["a voice message", element("Audio"), "[音频]", "张三: [音频]"],
  ["a location", element("Location"), "[位置]", "张三: [位置]"],
  ["a file", element("File"), "[文件]", "张三: [文件]"],
  ["a sticker", element("Face"), "[动画表情]", "张三: [动画表情]"],
  ["an event in a group", element("GroupTips"), "[系统消息]", "[系统消息]"],
  ["a notice of the service about a group", element("GroupSystem"), "[系统消息]", "[系统消息]"],
  ["an unknown kind", element("Custom" as "Text"), "", ""],
  ["an own message, withdrawn", text("在吗", { status: 6, isSelf: true }), "你撤回了一条消息", "你撤回了一条消息"],
  ["somebody else's, withdrawn", text("在吗", { status: 6 }), '"张三"撤回了一条消息', '"张三"撤回了一条消息'],
  ["a message without content", text("", { msg: [] }), "", ""],
  ["a message without a sender", text("在吗", { sender: undefined }), "", ""],
  ["no message", {}, "", ""],
])("describes %s", (_, message, alone, inGroup) => {
  expect([lastMessageText(message, "张三", false), lastMessageText(message, "张三", true)]).toEqual([alone, inGroup]);
});
