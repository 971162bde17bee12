/*
 * Follows the screen through a failed load, a retry and a switch back, with both API calls mocked.
 */
import { screen as dom } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { api } from "@/net/api";
import { renderAsync, press } from "@tests/support/screens";
import { Investments } from "./Investments";

it("shows the held investments with their total, and reloads at every press", async () => {
  // Leaves out the ended count, which the label then shows as 0.
  vi.spyOn(api, "getAdvisorHoldAndEndNum").mockResolvedValue({ success: true, data: { hold: 3 } });
  const load = vi.spyOn(api, "getInvestRecord").mockImplementation(async ({ isOver }) => {
    const productName = isOver === "1" ? "去年的" : "今年的";
    return { success: true, data: { totalAmount: "100.50", reservations: [{ id: 1, productName }] } };
  });
  await renderAsync(<Investments investor={{ id: 1001 }} />);
  dom.getByText("100.5");
  dom.getByText("今年的");

  // Fails one load only; later ones use the implementation above.
  load.mockResolvedValueOnce({ success: false, msg: "服务繁忙" });
  await press("已结束(0)");
  expect([dom.queryByText("100.5"), dom.queryByText("今年的")]).toEqual([null, null]);
  // This side is already shown, so the press reloads it instead of switching.
  await press("已结束(0)");
  await dom.findByText("去年的");
  await press("持有中(3)");
  dom.getByText("100.5");
  expect(load.mock.calls.map(([query]) => query.isOver)).toEqual(["0", "1", "1", "0"]);
});
