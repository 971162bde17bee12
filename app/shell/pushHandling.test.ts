import { expect, it, vi } from "vitest";
import { screenName } from "@/common/screenName";
import type { User } from "@/common/User";
import { deviceEvents } from "@/native/deviceEvents";
import { navigation } from "@/navigation/navigation";
import { userStorage } from "@/storage/userStorage";
import { store } from "@/store";
import { changeAppRoot } from "@/store/slices/app";
import { handlePushes } from "./pushHandling";

it("leaves an adviser in the chat whose message they tap on, and opens any other", async () => {
  await userStorage.saveUser({ id: 7, token: "t" } as User);
  store.dispatch(changeAppRoot("after-login"));
  const front = { name: screenName.IM_CONVERSATION_DETAIL, props: { data: { title: "海阔天空", convType: 1, sender: "wx1" } } };
  vi.spyOn(navigation, "frontScreen").mockReturnValue(front as ReturnType<typeof navigation.frontScreen>);
  const opened = vi.spyOn(navigation, "showModal").mockImplementation(() => {});
  handlePushes(() => {});
  for (const identifier of ["wx1", "wx2"]) deviceEvents.emit("DidOpenMessage", { extra: { noticeType: 16, identifier } });
  await vi.waitUntil(() => opened.mock.calls.length > 0);
  expect(opened.mock.calls.map(([{ props }]) => props)).toEqual([
    expect.objectContaining({ data: expect.objectContaining({ sender: "wx2" }) }),
  ]);
});
