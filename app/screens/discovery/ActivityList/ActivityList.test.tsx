/*
 * Checks the tabs of the activity list, the query each tab sends, and that pressing a row opens
 * the activity's detail screen.
 */
import { fireEvent, screen as dom, waitFor } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { screenName } from "@/common";
import { api } from "@/net/api";
import { renderAsync, press } from "@tests/support/screens";
import { ActivityList } from "./ActivityList";

/**
 * Only the first type is visible, as `showStatus` 0 hides the other.
 */
const types = [
  { id: 7, typeName: "沙龙", showStatus: 1 },
  { id: 8, typeName: "内部", showStatus: 0 },
];

// `types.slice(1)` leaves just the hidden type, which has to act like a missing list: no tabs and
// one query for everything.
it.each<[reply: typeof types | undefined, tabs: string[], queries: object[]]>([
  [types, ["全部", "沙龙"], [{}, { typeId: 7 }]],
  [types.slice(1), [], [{}]],
  [undefined, [], [{}]],
])("has a tab for each visible type, or lists all activities if there is none: %j", async (data, tabs, queries) => {
  // The types fail once, so each case also goes through the retry.
  vi.spyOn(api, "getActivityTypeList")
    .mockResolvedValueOnce({ success: false, msg: "服务繁忙" })
    .mockResolvedValue({ success: true, data });
  const list = vi.spyOn(api, "getActivityList").mockResolvedValue({ success: true, data: [{ no: "HD1", name: "沙龙一" }] });
  const push = vi.spyOn(ActivityList.prototype, "pushModal").mockReset().mockReturnValue();
  await renderAsync(<ActivityList title="活动" />);
  dom.getByText("活动");
  await press(/服务繁忙.*点击重试/);
  const [row] = await dom.findAllByRole("button", { name: /沙龙一/ });
  expect(dom.queryAllByRole("tab").map(({ textContent }) => textContent)).toEqual(tabs);
  // Both tabs load without being pressed: 全部 first, then 沙龙 with `typeId` 7.
  await waitFor(() => expect(list.mock.calls.map(([sent]) => sent)).toEqual(queries.map((query) => expect.objectContaining(query))));
  fireEvent.click(row!);
  expect(push.mock.lastCall).toEqual([
    screenName.DISCOVERY_ACTIVITY_DETAIL,
    expect.objectContaining({ activity: { no: "HD1", name: "沙龙一" } }),
  ]);
});
