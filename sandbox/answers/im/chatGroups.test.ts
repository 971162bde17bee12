// @vitest-environment node
import { expect, it, vi } from "vitest";
import type { ImGroupInfo, ImGroupMember } from "@/net/records/ImGroup";
import { Platform } from "../../platform/Platform";
import { requestBy } from "../../platform/requestBy";
import { example, firstId } from "../../seed/examples";
import { unreadOf } from "../../selectors/chats";
import { chatGroups } from "./chatGroups";

const { adviser, colleague, expertColleague, visitor } = example;
const visitorAccount = `wx${visitor.wechatId}`;

/** Opens a group of the adviser with a visitor, a colleague and the given others. */
function openGroup(...others: number[]) {
  const platform = new Platform();
  const own = requestBy(adviser.id, platform);
  const partner = requestBy(colleague.id, platform);
  const user = [colleague.id, ...others].map((userId) => ({ userId, entId: 11 }));
  const { groupId } = chatGroups.addChatGroup!({ userId: adviser.id, identifier: visitorAccount, user }, own) as { groupId: string };
  const group = { groupId, userId: adviser.id };
  const partners = { groupId, userId: colleague.id };
  const chat = platform.state.chats.find(({ id }) => id === groupId)!;
  const lastWords = () => chat.lines.at(-1)!.text;
  return { platform, own, partner, group, partners, chat, lastWords };
}

it("adds everybody to a group once, and shows newcomers no unread messages", () => {
  const { own, partner, group, partners, chat, lastWords } = openGroup(expertColleague.id, expertColleague.id);
  expect(lastWords()).toBe("林晓峰邀请海阔天空、郑鹏飞、梁雨桐加入了群聊");
  chat.lines.push({ id: firstId.chatLine + 5000, from: visitorAccount, text: "大家好", time: 0 });

  const expert = firstId.expert;
  chatGroups.inviteChatGroup!({ ...partners, user: [expert, expert, adviser.id].map((userId) => ({ userId, entId: 11 })) }, partner);
  const members = chatGroups.chatgroupMember!(group, own) as ImGroupMember[];
  expect(members.map(({ nick }) => nick)).toEqual(["林晓峰", "海阔天空", "郑鹏飞", "梁雨桐", "沈文娟"]);
  expect([unreadOf(chat, "im105"), unreadOf(chat, `zv${expert}`)]).toEqual([1, 0]);
});

it("lets only the owner rename a group, and makes the next member the owner when the owner leaves", () => {
  const { platform, own, partner, group, partners, lastWords } = openGroup();
  const owner = () => (chatGroups.chatgroupInfo!(partners, partner) as ImGroupInfo).ownerAccount;
  expect(() => chatGroups.updateChatGroup!({ ...partners, name: "沙龙" }, partner)).toThrow("只有群主");
  expect(() => chatGroups.updateChatGroup!({ ...group, name: " " }, own)).toThrow("不能为空");
  chatGroups.updateChatGroup!({ ...group, name: "沙龙" }, own);
  expect([lastWords(), owner()]).toEqual(["林晓峰将群名称修改为“沙龙”", "im101"]);

  const push = vi.spyOn(platform.push, "send");
  chatGroups.chatgroupDelete!(group, own);
  expect(push.mock.calls.map(([token]) => token)).toEqual([own, partner].map(({ session }) => session!.token));
  expect([lastWords(), owner()]).toEqual(["林晓峰退出了群聊", visitorAccount]);
});

it("refuses advisers who aren't members or send a colleague's id", () => {
  const { platform, own, partner, group, partners } = openGroup();
  const stranger = requestBy(expertColleague.id, platform);
  const theirs = { ...group, userId: expertColleague.id };
  const notAMember = expect.objectContaining({ code: 410045 });
  expect(() => chatGroups.chatgroupMember!(theirs, stranger)).toThrow(notAMember);
  expect(() => chatGroups.inviteChatGroup!({ ...theirs, user: [{ userId: expertColleague.id }] }, stranger)).toThrow(notAMember);
  expect(() => chatGroups.chatgroupDelete!(partners, own)).toThrow("自己的身份");
  chatGroups.chatgroupDelete!(partners, partner);
  expect(() => chatGroups.chatgroupInfo!(partners, partner)).toThrow(notAMember);
});
