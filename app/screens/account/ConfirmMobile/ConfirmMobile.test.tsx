/*
 * Checks that a press on the code button during a reload of the adviser's data sends nothing until
 * the reply is there, and then uses the number in it. Each call of `getMyInfo` adds a function to
 * `arrivals` that delivers its reply, so the test decides when each one comes.
 */
import { act, screen as dom } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { api } from "@/net/api";
import type { MyInfo } from "@/net/calls/adviser";
import { invalidate } from "@/net/liveData";
import { adviser, renderAsync, mockCall, press, signIn } from "@tests/support/screens";
import { ConfirmMobile } from "./ConfirmMobile";

const changed = "13900139000";

it("waits for the current mobile number before it sends the code", async () => {
  await signIn();
  const sendCode = vi.spyOn(api, "sendCheckCode").mockResolvedValue({ success: true });
  const arrivals: ((mobile: string) => Promise<void>)[] = [];
  mockCall(
    "getMyInfo",
    () =>
      new Promise((reply) => arrivals.push((mobile) => act(async () => reply({ success: true, data: { ...adviser, mobile } as MyInfo })))),
  );
  await renderAsync(<ConfirmMobile user={adviser} />);
  dom.getByText(adviser.mobile);
  await arrivals[0]!(adviser.mobile);

  // From here on the first reply is out of date, so the press below must not send a code to its
  // number.
  await act(async () => invalidate("getMyInfo"));
  await press(dom.getByText("获取验证码"));
  expect(sendCode).not.toHaveBeenCalled();
  await arrivals[1]!(changed);
  dom.getByText(changed);
  expect(sendCode.mock.calls).toEqual([[expect.objectContaining({ mobile: changed })]]);
  // The countdown starts only after the code has been sent, and it disables the button.
  expect(await dom.findByText("60s")).toHaveProperty("disabled", true);
});
