/*
 * Tests two fee cards on a real card page whose dispatch is a mock, so error messages and opened
 * screens can both be checked as dispatched actions. The page and the mock are shared by the
 * tests, which is why the calls are cleared before each one.
 */
import { act, fireEvent, render, screen } from "@testing-library/react";
import { createRef } from "react";
import { beforeEach, expect, it, vi } from "vitest";
import type { CardAction } from "@/cards/subscription/CardAction";
import { api, global, screenName } from "@/common";
import { adviser } from "@tests/support/screens";
import { cardConfig } from "../../engine/CardConfig";
import type { CardHandle } from "../../engine/CardFactory";
import { cardPage } from "../../engine/CardPage";
import { FeeOverviewCard } from "../FeeOverview/FeeOverviewCard";
import { InsuranceFeeOverviewCard } from "../InsuranceFeeOverview/InsuranceFeeOverviewCard";

const dispatch = vi.fn<(action: CardAction) => Promise<[]>>(async () => []);
const page = cardPage({ user: adviser, token: "t" }, { dispatch }, "");
const config = cardConfig({ name: "FeeOverview", config: { title: { text: "服务费" } } });
const error = (msg: string) => ({ type: "SHOW_LOAD_ERROR", data: { msg } });

beforeEach(() => {
  // The tests set the edition globally: the fees are visible with 1 and hidden with 3.
  global.appSystemVersion = 1;
  dispatch.mockClear();
});

it("keeps its fees if a reload returns none", async () => {
  const load = vi.spyOn(api, "getCommissionByAdvisor").mockResolvedValue({ success: true, data: { paidCommissionAmount: 2048.5 } });
  const Fees = FeeOverviewCard(config, page);
  const ref = createRef<CardHandle>();
  const { container } = render(<Fees ref={ref} />);
  // Before the reply arrives there is no data, and missing amounts are shown as 0.00.
  expect(container.textContent).toContain("本月已结0.00元本月应结0.00元");
  await screen.findByText("2,048.50");

  // The first reply fails and the second succeeds without data. Neither may replace the 2,048.50
  // already shown.
  for (const reply of [{ success: false, msg: "服务繁忙" }, { success: true }]) {
    load.mockResolvedValue(reply);
    await act(() => ref.current!.refresh());
  }
  expect(screen.getByText("2,048.50")).toBeDefined();
  // Flattening the calls lists the actions themselves. The single error shows that the successful
  // reply without data reported nothing.
  expect(dispatch.mock.calls.flat()).toEqual([error("服务繁忙")]);
  fireEvent.click(screen.getByRole("button", { name: "服务费更多" }));
  const data = expect.objectContaining({ screen: screenName.CONSULT_FEE });
  await vi.waitFor(() => expect(dispatch).toHaveBeenCalledWith({ type: "PUSH_MODAL", data }));
});

it("is hidden in the edition without fees, but still reports a failure", async () => {
  global.appSystemVersion = 3;
  vi.spyOn(api, "getInsCommissionByAdvisor").mockResolvedValue({ success: false, msg: "服务繁忙" });
  const Fees = InsuranceFeeOverviewCard(config, page);
  const { container } = render(<Fees />);
  // The card loads its data before it checks the edition, so the failure is reported although
  // nothing is drawn.
  await vi.waitFor(() => expect(dispatch).toHaveBeenCalledWith(error("服务繁忙")));
  expect(container.textContent).toBe("");
});
