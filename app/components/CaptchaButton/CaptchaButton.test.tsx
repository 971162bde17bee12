/*
 * Checks when a code is sent, what is reported afterwards and when the button can be used again.
 * Fake timers drive the countdown, and a spy replaces the request.
 */
import { act, fireEvent, render, screen } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { enumType } from "@/common/enumType";
import { api } from "@/net/api";
import { press } from "@tests/support/screens";
import { CaptchaButton } from "./CaptchaButton";

const typed = { mobile: "13800136627", type: enumType.sendCodeType.REGISTER, uuid: "c-1", captCha: "7283" };
/**
 * Accepts both labels, because the text changes to the seconds left, such as "60s".
 */
const button = () => screen.getByRole<HTMLButtonElement>("button", { name: /发送验证码|^\d+s$/ });
const wait = (seconds: number) => act(() => vi.advanceTimersByTime(seconds * 1000));

/**
 * Closes the open message and returns its text, or returns undefined if there is none.
 */
const dismiss = () => {
  const dialog = screen.queryByRole("alertdialog");
  if (dialog) fireEvent.click(screen.getByText("确定"));
  return dialog?.getAttribute("aria-label");
};

beforeEach(() => void vi.useFakeTimers());

it("counts down from 60 to 0 after a code was sent, and sends no second one in that time", async () => {
  const send = vi.spyOn(api, "sendCheckCode").mockResolvedValue({ success: true });
  const onLoadEnd = vi.fn<(isSent: boolean) => void>();
  render(<CaptchaButton {...typed} onLoadEnd={onLoadEnd} />);
  // Nothing is awaited between the two clicks, so the first request is still pending at the second
  // click.
  await act(async () => {
    fireEvent.click(button());
    vi.advanceTimersByTime(500);
    fireEvent.click(button());
  });
  expect(send.mock.calls).toEqual([[typed]]);
  expect(onLoadEnd.mock.calls).toEqual([[true]]);

  expect([button().textContent, button().disabled]).toEqual(["60s", true]);
  // After 60 seconds, 60 - 60 = 0 is still shown and the button stays disabled. The next tick
  // gives -1, which ends the countdown.
  wait(60);
  expect(button().textContent).toBe("0s");
  wait(1);
  expect([button().textContent, button().disabled]).toEqual(["发送验证码", false]);
});

it("requires the mobile number first, then the picture's code", async () => {
  const send = vi.spyOn(api, "sendCheckCode");
  const { rerender } = render(<CaptchaButton {...typed} mobile="" captCha="" />);
  await press(button());
  expect(dismiss()).toBe("手机号不能为空");
  // With the mobile number present, the check gets as far as the picture's code.
  rerender(<CaptchaButton {...typed} captCha="" />);
  wait(1);
  await press(button());
  expect(dismiss()).toBe("图文验证码不能为空");
  expect(send).not.toHaveBeenCalled();
});

it("allows another attempt at once after a refusal, and reports it so that the picture can be replaced", async () => {
  vi.spyOn(api, "sendCheckCode").mockResolvedValue({ success: false, msg: "图文验证码错误" });
  // The expectation runs inside the callback, so the test fails if the message opens before the
  // attempt is reported.
  const onLoadEnd = vi.fn<(isSent: boolean) => void>(() => expect(screen.queryByRole("alertdialog")).toBeNull());
  render(<CaptchaButton {...typed} onLoadEnd={onLoadEnd} />);
  await press(button());
  expect(onLoadEnd.mock.calls).toEqual([[false]]);
  expect(dismiss()).toBe("图文验证码错误");
  // The countdown starts only after a success, so a refusal leaves the button enabled.
  expect(button().disabled).toBe(false);
});
