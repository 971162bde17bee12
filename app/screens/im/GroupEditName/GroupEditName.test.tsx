/*
 * Walks through three attempts to finish the screen: with an unchanged name, with a refused one
 * and with an accepted one. The mocks keep counting across all of them, so the later expectations
 * include the earlier steps.
 */
import { cleanup, fireEvent, render, screen as dom } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { api } from "@/net/api";
import { fakeNavigator, press, signIn, spaceOutTaps } from "@tests/support/screens";
import { groupRenamed } from "../parts/groupRenamed";
import { GroupEditName } from "./GroupEditName";

it("keeps a refused name, reports a saved one to the other screens, and doesn't save an unchanged one", async () => {
  spaceOutTaps();
  await signIn();
  // The refusal isn't used up by the first visit, because an unchanged name sends no request.
  const rename = vi.spyOn(api, "updateChatGroup").mockResolvedValueOnce({ success: false, msg: "名称不合规" });
  const onRenamed = vi.fn<(name: string) => void>();
  const stop = groupRenamed.on("group1", onRenamed);
  const pop = vi.fn<() => void>();
  const open = () =>
    render(<GroupEditName navigator={fakeNavigator({ pop })} showType="push-pop" groupInfo={{ groupId: "group1", name: "沙龙" }} />);
  const finish = () => press("完成");
  open();
  await finish();
  // No request was sent, yet the screen closed.
  expect([rename, pop].map(({ mock }) => mock.calls.length)).toEqual([0, 1]);
  cleanup();

  open();
  const field = dom.getByLabelText<HTMLInputElement>("群聊名称");
  fireEvent.change(field, { target: { value: "年末沙龙🎉" } });
  await finish();
  dom.getByText("名称不合规");
  // The emoji never gets into the field. The refused name stays there, and the other screens hear
  // nothing of it.
  expect([field.value, onRenamed.mock.calls.length]).toEqual(["年末沙龙", 0]);

  rename.mockResolvedValue({ success: true });
  await finish();
  expect(rename).toHaveBeenLastCalledWith({ groupId: "group1", name: "年末沙龙", userId: 101 });
  expect(onRenamed.mock.calls).toEqual([["年末沙龙"]]);
  // One close for the unchanged name and one for the saved name; the refusal added none.
  expect(pop).toHaveBeenCalledTimes(2);
  stop();
});
