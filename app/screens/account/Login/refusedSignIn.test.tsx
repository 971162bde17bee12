import { fireEvent, render, screen as dom } from "@testing-library/react";
import { expect, it } from "vitest";
import { fakeFetch } from "@/net/fakeFetch";
import { PasswordLogin } from "./PasswordLogin";
import { SmsLogin } from "./SmsLogin";

const forms = [
  ["password", PasswordLogin],
  ["SMS code", SmsLogin],
] as const;

it.each(forms)("says why a sign-in by %s was refused, also when the server doesn't", async (_way, Form) => {
  const said: (string | undefined)[] = [];
  const parent = { showToast: (text?: string) => void said.push(text), askServer: async () => ({ success: false }), pushModal() {} };
  render(<Form template="template1" parent={parent} loginEnable signIn={(ask) => void ask()} />);
  const replies = [
    { success: false, msg: "账号已停用", data: null },
    { success: false, msg: null, data: null },
    { code: 7, msg: "" },
  ];
  for (const [index, reply] of replies.entries()) {
    fakeFetch(reply);
    fireEvent.click(dom.getByText("登录"));
    // oxlint-disable-next-line no-await-in-loop
    await expect.poll(() => said.length).toBe(index + 1);
  }
  expect(said).toEqual(["账号已停用", "登录失败，请稍后再试", "登录失败，请稍后再试"]);
});
