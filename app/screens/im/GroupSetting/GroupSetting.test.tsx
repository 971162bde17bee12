/*
 * Opens the settings of a group as the account `im101` and checks who may rename it, how rename
 * events reach the screen, and what leaving does when the server or the phone fails. The server
 * calls are mocked per test, while the stored chat account and the member list are the same for
 * all.
 */
import { act, cleanup, screen as dom } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { GlobalNotification } from "@/common/GlobalNotification";
import { ImModule } from "@/native/chat/ImModule";
import { api } from "@/net/api";
import { imInfoStorage } from "@/storage/imInfoStorage";
import { renderAsync, fakeNavigator, press, signIn, spaceOutTaps } from "@tests/support/screens";
import { groupRenamed } from "../parts/groupRenamed";
import { GroupSetting } from "./GroupSetting";

const groupId = "group1";
const push = vi.fn<() => void>();
const popToRoot = vi.fn<() => void>();
const navigator = fakeNavigator({ push, popToRoot });
const open = () => renderAsync(<GroupSetting navigator={navigator} showType="push-pop" groupId={groupId} />);

beforeEach(async () => {
  vi.clearAllMocks();
  spaceOutTaps();
  await signIn();
  // The screen compares this stored identifier with the group's `ownerAccount` to recognise the
  // owner.
  await imInfoStorage.saveImInfo({ identifier: "im101", userSig: "s", sdkAppid: 1 });
  const members = [{ id: 1, identifier: "im101", nick: "林晓峰" }];
  vi.spyOn(api, "chatgroupMember").mockResolvedValue({ success: true, data: members });
});

it("lets only the owner rename the group, and shows the new name at once", async () => {
  // The owner is `im105`, not the signed-in account. The group has no name either, so the row
  // shows the placeholder.
  const ask = vi.spyOn(api, "chatgroupInfo").mockResolvedValue({ success: true, data: { groupId, ownerAccount: "im105" } });
  await open();
  await press(dom.getByText("未命名"));
  expect(push).not.toHaveBeenCalled();
  cleanup();

  ask.mockResolvedValue({ success: true, data: { groupId, name: "沙龙", ownerAccount: "im101" } });
  await open();
  await press(/群聊名称/);
  expect(push).toHaveBeenCalledOnce();
  // An event for another group must leave the shown name alone.
  act(() => groupRenamed.emit({ groupId: "another", name: "早会" }));
  dom.getByText("沙龙");
  act(() => groupRenamed.emit({ groupId, name: "年末沙龙" }));
  dom.getByText("年末沙龙");
});

it.each([
  ["even if the phone can't delete it, but not if the platform refuses", { success: true }],
  ["if the reply to the first attempt got lost", { success: false, code: 410045, msg: "您已不在群聊中" }],
])("leaves the group %s", async (_, reply) => {
  vi.spyOn(api, "chatgroupInfo").mockResolvedValue({ success: true, data: { groupId, name: "沙龙" } });
  // The first attempt is refused without a code, so it can't pass for a membership that has
  // already ended.
  const leave = vi.spyOn(api, "chatgroupDelete").mockResolvedValueOnce({ success: false });
  // Rejects in both cases, which shows that leaving doesn't depend on the phone's deletion.
  const deletion = vi.spyOn(ImModule, "deleteConversationType").mockRejectedValue(new Error("no room"));
  // Keeps the expected warning about the failed deletion out of the test output.
  vi.spyOn(console, "warn").mockReturnValue();
  const onQuit = vi.fn<(id: string) => void>();
  GlobalNotification.addImQuitGroupListeners(onQuit);
  // Leaving takes two presses, because the button only opens a confirmation.
  const quit = async () => {
    await press("退出群聊");
    await press("确定");
  };
  await open();
  await quit();
  dom.getByText("退出群聊失败");
  // After a refusal, nothing may be deleted, announced or closed.
  expect([deletion, onQuit, popToRoot].map(({ mock }) => mock.calls.length)).toEqual([0, 0, 0]);

  // The second attempt gets either a plain success or the reply that the adviser is no longer in
  // the group. Both must end the same way.
  leave.mockResolvedValue(reply);
  await quit();
  expect(onQuit.mock.calls).toEqual([[groupId]]);
  expect(popToRoot).toHaveBeenCalledOnce();
});
