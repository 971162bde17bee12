import { act, cleanup, fireEvent, screen as dom } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { api, global, screenName, storage } from "@/common";
import { GrowingIO } from "@/native/GrowingIO";
import { fakeFetch } from "@/net/fakeFetch";
import type { ClueMessage } from "@/net/records/Clue";
import { ownKey } from "@/storage/ownKey";
import { context, renderCard } from "../../engine/renderCard";
import { ActivityNotificationCard } from "./ActivityNotificationCard";

const load = vi.fn<typeof api.getActivityMessage>();
const messages = (...ids: number[]): ClueMessage[] => ids.map((id) => ({ id, description: `第${id}位访客看了名片` }));
const seenKey = ownKey(global.STORAGE_GLOBAL_NEW_CLUE);
const dot = () => dom.queryByLabelText("有新线索");

beforeEach(async () => {
  vi.useFakeTimers({ toFake: ["setInterval", "clearInterval"] });
  vi.spyOn(api, "getActivityMessage").mockImplementation(load.mockReset());
  await storage.delete(seenKey);
});

const later = () => act(async () => void (await vi.advanceTimersByTimeAsync(120_000)));
const draw = () => renderCard(ActivityNotificationCard, { _name: "ActivityNotifcation" });

it("marks new messages until the next request", async () => {
  load.mockResolvedValue({ success: true, param: messages(1, 2) });
  const { unmount } = draw();
  await dom.findByText("第2位访客看了名片");
  expect(dot()).not.toBeNull();
  await later();
  await vi.waitFor(() => expect(dot()).toBeNull());

  load.mockResolvedValue({ success: true, param: messages(3, 1) });
  await later();
  await vi.waitFor(() => expect(dot()).not.toBeNull());
  load.mockResolvedValue({ success: false });
  await later();
  dom.getByText("第3位访客看了名片");

  unmount();
  await later();
  expect(load).toHaveBeenCalledTimes(4);
});

it("keeps its messages if a reply contains no list", async () => {
  load.mockResolvedValue({ success: true, param: messages(1) });
  const { refresh } = draw();
  await dom.findByText("第1位访客看了名片");
  vi.mocked(api.getActivityMessage).mockRestore();
  fakeFetch({ code: 0 });
  await refresh();
  expect(dom.queryByText("第1位访客看了名片")).not.toBeNull();
});

it("opens the alarms and removes the mark", async () => {
  load.mockResolvedValue({ success: true, param: messages(1, 2) });
  const track = vi.spyOn(GrowingIO, "track");
  const { opened } = draw();
  await dom.findByText("第1位访客看了名片");
  fireEvent.click(dom.getByRole("button"));
  expect(dot()).toBeNull();
  expect(opened()).toEqual([[screenName.LEADS_MARKETING_CLUE_ALARM, context]]);
  expect(track).toHaveBeenCalledExactlyOnceWith("activitynotifcation", { unread_status: true, card_item_numbers: 2 });
});

it("shows an example if there are no messages, and accepts a single stored id", async () => {
  load.mockResolvedValue({ success: true, param: [] });
  await storage.save(seenKey, 5);
  const { refresh } = draw();
  await dom.findByText(/\(示例\)/);
  expect(dot()).toBeNull();
  // An empty list has been stored, so every message is new.
  await vi.waitFor(async () => expect(await storage.get(seenKey)).toEqual([]));
  load.mockResolvedValue({ success: true, param: messages(5) });
  await refresh();
  expect(dot()).not.toBeNull();

  cleanup();
  await storage.save(seenKey, 5);
  draw();
  await dom.findByText("第5位访客看了名片");
  expect(dot()).toBeNull();
});
