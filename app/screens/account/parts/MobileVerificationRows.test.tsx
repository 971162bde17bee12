/*
 * Checks how the captcha picture, its text field and the sending of SMS codes depend on each
 * other. Both tests render the rows in a small form, replace the two server calls, and number the
 * captchas c1, c2 and so on, so that a test can tell which picture is in use.
 */
import { act, fireEvent, screen as dom } from "@testing-library/react";
import { useState } from "react";
import { expect, it, vi } from "vitest";
import { api, enumType } from "@/common";
import { renderAsync, press, spaceOutTaps } from "@tests/support/screens";
import { MobileVerificationRows, emptyMobileVerification } from "./MobileVerificationRows";

const screen = { showToast() {} };

/**
 * Keeps the proof as a real parent does: each change carries some of the fields and is merged into
 * the rest.
 */
function Form() {
  const [proof, setProof] = useState(emptyMobileVerification);
  return (
    <MobileVerificationRows
      screen={screen}
      template="template1"
      type={enumType.sendCodeType.REGISTER}
      proof={proof}
      onChange={(typed) => setProof((before) => ({ ...before, ...typed }))}
    />
  );
}

it("loads a new captcha for each further SMS code, and clears its field", async () => {
  vi.useFakeTimers();
  spaceOutTaps();
  let captchas = 0;
  vi.spyOn(api, "captchaByUuid").mockImplementation(async () => ({ success: true, data: { uuid: `c${++captchas}`, captcha: "AAAA" } }));
  const send = vi.spyOn(api, "sendCheckCode").mockResolvedValue({ success: true });
  await renderAsync(<Form />);
  const field = dom.getByPlaceholderText<HTMLInputElement>("图文验证码");
  fireEvent.change(dom.getByPlaceholderText("手机号"), { target: { value: "13900139000" } });
  // Each code is paired with the picture it must be sent with, so the second round fails unless a
  // new picture was loaded.
  for (const [code, uuid] of [
    ["1234", "c1"],
    ["5678", "c2"],
  ]) {
    fireEvent.change(field, { target: { value: code } });
    await press(dom.getByText("发送验证码"));
    expect(send.mock.lastCall![0]).toMatchObject({ uuid, captCha: code });
    // The captcha stays in its field, because the form can't be submitted with an empty field.
    expect(field.value).toBe(code);
    // Advances 61 seconds in single steps, each in its own act, so that React can render between
    // the ticks.
    for (let second = 0; second <= 60; second += 1) act(() => void vi.advanceTimersByTime(1000));

    // This press sends nothing yet. Confirming the dialog loads the next captcha, and that empties
    // the field.
    await press(dom.getByText("发送验证码"));
    await press(dom.getByText("确定"));
    expect(field.value).toBe("");
  }
  // The sending button was pressed four times in two rounds, but just the first press of each
  // round reached the server.
  expect(send).toHaveBeenCalledTimes(2);
});

it("keeps a newer captcha when the previous one is refused late", async () => {
  spaceOutTaps();
  let captchas = 0;
  vi.spyOn(api, "captchaByUuid").mockImplementation(async () => ({ success: true, data: { uuid: `c${++captchas}`, captcha: "AAAA" } }));
  let refuse = () => {};
  // The reply stays pending until the test calls refuse, which leaves time to load c2 while c1 is
  // still being checked.
  vi.spyOn(api, "sendCheckCode").mockReturnValue(new Promise((resolve) => (refuse = () => resolve({ success: false, msg: "请求超时" }))));
  await renderAsync(<Form />);
  const field = dom.getByPlaceholderText<HTMLInputElement>("图文验证码");
  fireEvent.change(dom.getByPlaceholderText("手机号"), { target: { value: "13900139000" } });
  fireEvent.change(field, { target: { value: "1234" } });
  await press(dom.getByText("发送验证码"));
  await press(/^图文验证码/);
  fireEvent.change(field, { target: { value: "5678" } });
  await act(async () => refuse());
  // Two captchas were loaded, the first one and the one asked for by hand. A third would mean that
  // the late refusal had replaced c2 and wiped "5678".
  expect([field.value, captchas]).toEqual(["5678", 2]);
});
