import { cleanup, screen as dom } from "@testing-library/react";
import type { ReactElement } from "react";
import { expect, it, vi } from "vitest";
import { DateX } from "@/common";
import { api } from "@/net/api";
import { renderAsync } from "@tests/support/screens";
import { RaiseAccounts } from "./RaiseAccounts";
import { RepaymentPlan } from "./RepaymentPlan";

it("shows the server's plan, with a dash for missing values", async () => {
  const rows = [{ periods: 0, endDate: "2027-02-15", repayAmount: 2250 }];
  const load = vi.spyOn(api, "calcuRepay").mockResolvedValue({ success: true, data: rows });
  const sentQuery = async (screen: ReactElement) => {
    await renderAsync(screen);
    expect(dom.getByText("2027-02-15").parentElement!.textContent).toBe("-2027-02-152250");
    cleanup();
    return load.mock.lastCall![0];
  };
  const product = { productId: 20201, reservationDate: "2027-01-15", reservationAmount: "50" };
  expect(await sentQuery(<RepaymentPlan product={product} />)).toMatchObject({ productId: 20201, payDate: "2027-01-15", signAmount: "50" });
  const today = new DateX().format("YYYY-MM-DD");
  expect(await sentQuery(<RaiseAccounts product={{ id: 20201 }} />)).toMatchObject({ productId: 20201, payDate: today, signAmount: 1000 });
});
