/*
 * Checks which token goes out with the identity card when the signed-in adviser changes while the
 * form is open.
 */
import { fireEvent, screen as dom } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { api } from "@/net/api";
import { renderAsync, press, signIn } from "@tests/support/screens";
import { Authentication } from "./Authentication";

it("sends the identity card with the token of the adviser who opened the form, even if another one has signed in meanwhile", async () => {
  const authenticate = vi.spyOn(api, "idAuth").mockResolvedValue({ success: false });
  await signIn({ token: "own" });
  await renderAsync(<Authentication />);
  // The form stays mounted during this second sign-in, so a token looked up at the time of sending
  // would be "other".
  await signIn({ id: 102, token: "other" });
  fireEvent.change(dom.getByPlaceholderText("请输入真实姓名"), { target: { value: "王建国" } });
  fireEvent.change(dom.getByPlaceholderText("请输入身份证号"), { target: { value: "11010519491231002X" } });
  await press("确定");
  expect(authenticate.mock.calls).toEqual([[{ name: "王建国", documentNo: "11010519491231002X", token: "own" }]]);
});
