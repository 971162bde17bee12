/*
 * Tests that the open list picks up a customer who has just been converted, and that pressing the
 * row opens that customer.
 */
import { act, fireEvent, screen as dom } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import type { api } from "@/net/api";
import { invalidate } from "@/net/liveData";
import { renderAsync, mockCall } from "@tests/support/screens";
import { ConvertedCustomers } from "./ConvertedCustomers";

it("adds new customers while it is open, and opens them", async () => {
  const list = vi.fn<typeof api.searchMarketClue>().mockResolvedValue({ success: true, data: { list: [], totalCount: 0 } });
  // `list` stays at hand so that its answer can change after the screen has opened.
  mockCall("searchMarketClue", list);
  const openTarget = vi.spyOn(ConvertedCustomers.prototype, "openTarget").mockReturnValue();
  await renderAsync(<ConvertedCustomers />);
  dom.getByText("暂无已转化客户");

  list.mockResolvedValue({ success: true, data: { list: [{ id: 1006, name: "沈雨桐" }], totalCount: 1 } });
  // Stands for a change elsewhere in the app: the list loads again without being reopened.
  await act(async () => invalidate("searchMarketClue"));
  fireEvent.click(dom.getByText("沈雨桐"));
  // Checks only the customer, because the target may hold other properties too.
  expect(openTarget).toHaveBeenCalledExactlyOnceWith(
    expect.objectContaining({ props: expect.objectContaining({ investor: { id: 1006, name: "沈雨桐" } }) }),
  );
});
