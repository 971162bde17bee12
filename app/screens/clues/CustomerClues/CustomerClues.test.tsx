/*
 * Checks the path from the customer's id to the request, and from a pressed row to the visitor's
 * page.
 */
import { fireEvent, screen as dom } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { screenName } from "@/common";
import { api } from "@/net/api";
import { renderAsync } from "@tests/support/screens";
import { CustomerClues } from "./CustomerClues";

it("opens the visitors who have become the customer", async () => {
  const clue = { wechatInfoId: "900005", nickName: "海阔天空", accessTimes: 3, lastAccessTime: "2026-03-08T15:30:00" };
  const load = vi.spyOn(api, "getRelatedMarketClueList").mockResolvedValue({ success: true, param: { content: [clue] } });
  const opened = vi.spyOn(CustomerClues.prototype, "pushModal");
  await renderAsync(<CustomerClues param={{ value: 1001 }} />);
  // The screen passes only the customer's id, as `registerId`. The list adds the paging, which
  // starts at page 0.
  expect(load).toHaveBeenCalledWith(expect.objectContaining({ registerId: 1001, page: 0, pageSize: 20 }));

  // The row's accessible name joins the nickname with the visit text, where the date has lost its
  // year and seconds.
  fireEvent.click(dom.getByRole("button", { name: "海阔天空 访问3次 最近访问 03-08 15:30" }));
  // The clue has no `wechatId` of its own, so the target takes it from `wechatInfoId`.
  expect(opened).toHaveBeenCalledWith(screenName.LEADS_TRACK_DETAIL, { customer: { ...clue, wechatId: "900005" } });
});
