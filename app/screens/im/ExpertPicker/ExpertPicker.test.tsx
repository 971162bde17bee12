/*
 * Runs the expert picker on a fake navigator with mocked server calls, and checks the requests,
 * the ticked rows and where the adviser ends up. Each test opens the screen either for a new
 * group, where the other party of the chat counts as a member, or for an existing group, whose
 * members are loaded.
 */
import { act, cleanup, screen as dom } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { screenName } from "@/common";
import { api } from "@/net/api";
import { renderAsync, fakeNavigator, press, signIn, spaceOutTaps } from "@tests/support/screens";
import type { ExpertPickerParams } from "../parts/EXPERT_PICKER_TYPE";
import { ExpertPicker } from "./ExpertPicker";

/**
 * Appears only in the first list. The tests for a new group pass its `im105` as the other party,
 * which makes this row a member there.
 */
const colleague = { identifier: "im105", employeeId: 105, entId: 11, expertName: "郑鹏飞" };
/**
 * Gets a row in each section. Without an `expertName`, the rows fall back to `employeeName`.
 */
const inBothLists = { identifier: "im106", employeeId: 106, entId: 11, employeeName: "梁雨桐" };
const expert = { identifier: "zv1", employeeId: 280001, entId: 11, expertName: "沈砚秋" };
const refusal = { success: false, code: 1, msg: "服务繁忙" };

const pop = vi.fn<() => void>();
const showModal = vi.fn<() => void>();
const navigator = fakeNavigator({ pop, showModal });
const open = (params: ExpertPickerParams) => renderAsync(<ExpertPicker navigator={navigator} showType="push-pop" {...params} />);
const ticked = () => dom.getAllByRole("button", { pressed: true }).map(({ textContent }) => textContent);

// The tests share `pop` and `showModal`, so the calls counted by one test must not reach the next.
beforeEach(async () => {
  vi.clearAllMocks();
  spaceOutTaps();
  await signIn({ shortBy: "天维" });
  const lists = { expertList: [colleague, inBothLists], zvExpertList: [expert, inBothLists] };
  vi.spyOn(api, "getExpertList").mockResolvedValue({ success: true, data: lists });
});

it("creates a single group if 完成 is pressed several times, and keeps the selection after a refusal", async () => {
  const add = vi.spyOn(api, "addChatGroup").mockResolvedValueOnce(refusal);
  await open({ type: 0, toIdentifier: "im105" });
  dom.getByRole("region", { name: "天维专家" });
  // This row belongs to the other party and is disabled, so the press chooses nobody and the next
  // one only shows the hint.
  await press("郑鹏飞");
  await press("完成");
  dom.getByText("请选择专家");
  expect(add).not.toHaveBeenCalled();

  // Index 1 is the row in the second section. The selection goes by `employeeId`, so the row in
  // the first section gets ticked too.
  await press(dom.getAllByRole("button", { name: "梁雨桐" })[1]!);
  await press("完成");
  dom.getByText("服务繁忙");
  expect(ticked()).toEqual(["郑鹏飞", "梁雨桐", "梁雨桐"]);

  add.mockResolvedValue({ success: true, data: { groupId: "group1", name: "" } });
  // The first tap succeeds, and the two after it must not send anything.
  for (let tap = 0; tap < 3; tap++) await press("完成");
  const chosen = { userId: 106, entId: 11 };
  // `slice(1)` skips the refused request. The chosen expert has two rows, and each contributes an
  // entry to `user`.
  expect(add.mock.calls.slice(1)).toEqual([[{ userId: 101, identifier: "im105", user: [chosen, chosen] }]]);
  // The server returned an empty name, so the title is the fallback.
  const props = expect.objectContaining({ data: { title: "群聊", convType: 2, sender: "group1" } });
  expect(showModal.mock.calls).toEqual([[expect.objectContaining({ screen: screenName.IM_CONVERSATION_DETAIL, props })]]);
});

it("says that the group was created instead of opening it if the adviser has left meanwhile", async () => {
  // Holds the reply back until the test calls `reply`, so that the screen can be unmounted while
  // the request is running.
  let reply = () => {};
  const group = { success: true, data: { groupId: "group1", name: "" } };
  vi.spyOn(api, "addChatGroup").mockReturnValue(new Promise((resolve) => (reply = () => resolve(group))));
  await open({ type: 0, toIdentifier: "im105" });
  await press("沈砚秋");
  await press("完成");
  cleanup();
  await act(async () => reply());
  dom.getByText("群聊已创建");
  expect(showModal).not.toHaveBeenCalled();
});

it("shows the experts only after the group's members have loaded, and invites no member again", async () => {
  // The first load is refused, which must hide the experts although their own request succeeded.
  const members = vi.spyOn(api, "chatgroupMember").mockResolvedValueOnce({ success: false });
  const invite = vi.spyOn(api, "inviteChatGroup").mockResolvedValue({ success: true });
  await open({ type: 1, groupId: "group1" });
  dom.getByText("获取群成员失败");
  expect(dom.queryByText("沈砚秋")).toBeNull();

  members.mockResolvedValue({ success: true, data: [{ id: 1, identifier: "im106" }] });
  await press(dom.getByText("点击重试"));
  // The first name is a member, so its press is ignored. The last name is pressed twice, which
  // selects and deselects it. Only 280001 remains.
  for (const name of ["梁雨桐", "沈砚秋", "郑鹏飞", "郑鹏飞"]) await press(dom.getAllByRole("button", { name })[0]!);
  await press("完成");
  expect(invite.mock.calls).toEqual([[{ groupId: "group1", userId: 101, user: [{ userId: 280001, entId: 11 }] }]]);
  expect(pop).toHaveBeenCalledOnce();
});
