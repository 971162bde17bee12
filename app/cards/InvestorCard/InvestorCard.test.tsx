/*
 * Checks the texts of three card types, the colour of the status flag and which callback a press
 * reaches. The records are shared, and single cases add the one field that they are about.
 */
import { cleanup, fireEvent, render, screen as dom } from "@testing-library/react";
import type { ComponentProps } from "react";
import { expect, it, vi } from "vitest";
import { InvestorCard } from "./InvestorCard";
import { InvestorCardTypes } from "./InvestorCardTypes";

const { INNER_APPLY, OUTER_APPLY, OUTER_APPLY_LIST } = InvestorCardTypes;

const signup = {
  id: 1,
  customerId: 1001,
  customerName: "王建国",
  customerMobile: "13800136627",
  signupTime: "2026-12-12 09:30:00",
  activityStatusStr: "待审核",
};
const nobody = { id: 2, customerId: 1002 };
const adviser = { outsideAdvisorId: 5, outsideAdvisorName: "林晓雯", outsideAdvisorPhone: "139001" };

// In "---报名时间: -" the first three dashes stand for name, phone and status. The short number
// "139001" comes out without hyphens, and a count of 0 is shown as "-".
it.each<[props: ComponentProps<typeof InvestorCard>, text: string]>([
  [{ type: INNER_APPLY, item: signup }, "王建国138-0013-6627待审核报名时间: 2026.12.12 09:30查看报名信息"],
  [{ type: INNER_APPLY, item: nobody }, "---报名时间: -查看报名信息"],
  [{ type: OUTER_APPLY, item: { ...adviser, outsideAdvisorCusCount: 12 } }, "林晓雯13900112人报名"],
  [{ type: OUTER_APPLY, item: { ...adviser, outsideAdvisorCusCount: 0 } }, "林晓雯139001-"],
  [{ type: OUTER_APPLY_LIST, item: signup }, "王建国报名时间：2026.12.12 09:30待审核"],
  [{ type: OUTER_APPLY_LIST, item: nobody }, "-报名时间：--"],
])("shows the participant (%#)", (props, text) => {
  expect(render(<InvestorCard {...props} />).container.textContent).toBe(text);
});

it("shows the status of the sign-up in its colour", () => {
  const colorOf = (activityStatus: number) => {
    // The function runs once per status, so the previous card has to go first, or getByText would
    // find several flags and throw.
    cleanup();
    render(<InvestorCard type={INNER_APPLY} item={{ ...signup, activityStatus, activityStatusStr: "状态" }} />);
    return dom.getByText("状态").style.background;
  };
  // States 1 and 6 have no colour of their own and fall back to grey.
  expect([1, 3, 4, 5, 6].map(colorOf)).toEqual(["#CCCCCC", "#EA3A43", "#FF8739", "#00B659", "#CCCCCC"]);
});

it("distinguishes a press on the link from one on the card", () => {
  const [onPress, onPressRegisterInfo] = [vi.fn<() => void>(), vi.fn<() => void>()];
  render(<InvestorCard type={INNER_APPLY} item={signup} onPress={onPress} onPressRegisterInfo={onPressRegisterInfo} />);
  fireEvent.click(dom.getByRole("button", { name: "查看报名信息" }));
  // No call is [] and one call without arguments is [[]], so this proves that a press on the link
  // doesn't also reach the card.
  expect([onPress.mock.calls, onPressRegisterInfo.mock.calls]).toEqual([[], [[]]]);
  fireEvent.click(dom.getByRole("button", { name: "王建国" }));
  expect([onPress.mock.calls, onPressRegisterInfo.mock.calls]).toEqual([[[]], [[]]]);
});
