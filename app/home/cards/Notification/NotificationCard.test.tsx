/*
 * Follows one notification card through its life: first load, press, a change of the live data and
 * a failed refresh. Each reply is queued just before the step that uses it, so the steps can't be
 * reordered.
 */
import { act, fireEvent, screen as dom } from "@testing-library/react";
import { createRef } from "react";
import { expect, it, vi } from "vitest";
import type { api } from "@/net/api";
import type { LatestMessage } from "@/net/calls/messages";
import { invalidate } from "@/net/liveData";
import { renderAsync, mockCall } from "@tests/support/screens";
import { cardConfig } from "../../engine/CardConfig";
import type { CardHandle } from "../../engine/CardFactory";
import type { CardPage } from "../../engine/CardPage";
import { NotificationCard } from "./NotificationCard";

const config = cardConfig({ name: "Notification", config: { title: { text: "最新通知" }, count: 2 } });

const reminder = (memo: string, remindDate: string): LatestMessage => ({ memo, remindDate, remindType: 4, remindDateStr: "5-05" });

it("opens the day of its first reminder, shows changes, and keeps its reminders after a failed reload", async () => {
  const open = vi.fn<CardPage["open"]>();
  const load = vi.fn<typeof api.listLatestMessage>();
  mockCall("listLatestMessage", load);
  // The space and the line break in the first memo must vanish on the card. The second reminder
  // has no date, which doesn't matter, as only the first date is used.
  load.mockResolvedValueOnce({ success: true, data: [reminder("陈静 的\n生日", "2026-05-05 08:00:00"), reminder("续费", "")] });
  // The card takes nothing but open from the page, so the rest can be missing here.
  const Card = NotificationCard(config, { open } as Partial<CardPage> as CardPage);
  const card = createRef<CardHandle>();
  await renderAsync(<Card ref={card} />);
  expect(load).toHaveBeenCalledExactlyOnceWith({ start: 1, limit: 2 });
  dom.getByText("陈静的生日");
  // The heading and 更多 form one button, so its name contains both texts.
  fireEvent.click(dom.getByRole("button", { name: "最新通知更多" }));
  expect(open).toHaveBeenCalledExactlyOnceWith("action://calendar/tab", { data: { selected: "2026-05-05 08:00:00" } });

  load.mockResolvedValueOnce({ success: true, data: [reminder("续保", "")] });
  // Reloads the card without its handle, as happens when the messages change elsewhere.
  await act(async () => invalidate("listLatestMessage"));
  dom.getByText("续保");

  load.mockResolvedValueOnce({ success: false, msg: "服务繁忙" });
  // The handle refreshes directly this time. void drops the result, so that the callback of act
  // resolves to nothing.
  await act(async () => void (await card.current!.refresh()));
  dom.getByText("续保");
});
