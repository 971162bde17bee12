import { fireEvent, render, screen as dom } from "@testing-library/react";
import { expect, it } from "vitest";
import { fakeFetch } from "@/net/fakeFetch";
import { PasswordLogin } from "./PasswordLogin";
import { SmsLogin } from "./SmsLogin";

const forms = [
  ["password", PasswordLogin],
  ["SMS code", SmsLogin],
] as const;

it.each(forms)("shows a message after a refused sign-in by %s, even if the server gives no reason", async (_way, Form) => {
  const messages: (string | undefined)[] = [];
  const parent = { showToast: (text?: string) => void messages.push(text), callServer: async () => ({ success: false }), pushModal() {} };
  render(<Form template="template1" parent={parent} loginEnable signIn={(request) => void request()} />);
  const replies = [
    { success: false, msg: "账号已停用", data: null },
    { success: false, msg: null, data: null },
    { code: 7, msg: "" },
  ];
  for (const [index, reply] of replies.entries()) {
    fakeFetch(reply);
    fireEvent.click(dom.getByText("登录"));
    await expect.poll(() => messages.length).toBe(index + 1);
  }
  expect(messages).toEqual(["账号已停用", "登录失败，请稍后再试", "登录失败，请稍后再试"]);
});
