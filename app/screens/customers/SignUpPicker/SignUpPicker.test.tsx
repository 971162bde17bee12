import { screen as dom } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { api } from "@/net/api";
import { renderAsync, fakeNavigator, press } from "@tests/support/screens";
import { SignUpPicker } from "./SignUpPicker";

const pop = vi.fn<() => void>();
const navigator = fakeNavigator({ pop });

const signUp = () => dom.getByRole<HTMLButtonElement>("button", { name: "报名" });

it("signs up the tapped customer, and closes a second later", async () => {
  vi.spyOn(api, "getAllCustomer").mockResolvedValue({ success: true, data: { list: [{ id: 1001, name: "王建国" }] } });
  const apply = vi.spyOn(api, "activityApply").mockResolvedValue({ success: true });
  await renderAsync(<SignUpPicker navigator={navigator} showType="push-pop" activityId="HD140001" id={1001} />);
  const customer = dom.getByRole("button", { name: /^王建国/, pressed: true });
  expect(signUp().disabled).toBe(true);
  await press(customer);
  expect(signUp().disabled).toBe(true);
  await press(customer);

  vi.useFakeTimers();
  await press(signUp());
  await press(signUp());
  expect(apply.mock.calls).toEqual([[{ acNo: "HD140001", customerId: 1001 }]]);
  vi.advanceTimersByTime(999);
  expect(pop).not.toHaveBeenCalled();
  vi.advanceTimersByTime(1);
  expect(pop).toHaveBeenCalledOnce();
});
