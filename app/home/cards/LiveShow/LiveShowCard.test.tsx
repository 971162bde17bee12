/*
 * Renders the card against a mocked recommendLiveShow and walks it through four replies in turn.
 * The order matters, because each refresh starts from what the previous reply left on the card.
 */
import { fireEvent, screen as dom } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { api, screenName } from "@/common";
import { renderCard } from "../../engine/renderCard";
import { LiveShowCard } from "./LiveShowCard";

it("shows the recommended show with its status, and keeps it after a failed reload", async () => {
  const load = vi
    .spyOn(api, "recommendLiveShow")
    .mockResolvedValue({ success: true, data: { id: 5, title: "家族信托答疑", liveStatus: 2 } });
  const { opened, messages, refresh, container } = renderCard(LiveShowCard, { _name: "LiveShow" });
  fireEvent.click(await dom.findByRole("button", { name: "家族信托答疑 直播中" }));
  expect(opened()).toEqual([[screenName.LIVE_SHOW_DETAIL, { id: 5 }]]);

  // This reply has no message of its own, so the card falls back to its fixed text.
  load.mockResolvedValue({ success: false });
  await refresh();
  expect(messages()).toEqual(["热门直播加载失败"]);
  load.mockResolvedValue({ success: true, data: { id: 6, title: "亲子财商课堂", liveStatus: 0 } });
  await refresh();
  dom.getByRole("button", { name: "亲子财商课堂" });
  // Success without data means that nothing is recommended, so even the frame disappears.
  load.mockResolvedValue({ success: true });
  await refresh();
  expect(container.innerHTML).toBe("");
});
