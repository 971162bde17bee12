/*
 * Renders the policies screen with a stubbed frame window and plays the messages that the
 * insurance page would send.
 */
import { act, fireEvent, screen as dom } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { env } from "@/common/env";
import { renderAsync, signIn } from "@tests/support/screens";
import { Policies } from "./Policies";

it("opens the customer's policies, and uses the title and the history that the page reports", async () => {
  // Hides the test environment's message that it doesn't load frames.
  vi.spyOn(process.stderr, "write").mockReturnValue(true);
  // Must be set before rendering, because the screen reads the site's address when it is
  // constructed.
  env.kro = { ...env.kro, insH5: "https://ins.example" };
  // The characters `&`, `+` and `=` would break the query string if they weren't escaped, as the
  // expected address shows.
  await signIn({ token: "t&1", name1: "a+b=" });
  const back = vi.spyOn(Policies.prototype, "back").mockReturnValue();
  await renderAsync(<Policies adviserId={1001} />);
  const frame = dom.getByTitle<HTMLIFrameElement>("网页内容");
  expect(frame.src).toBe("https://ins.example/policylist?isrn=1&tab=investor&adviserId=1001&entId=11&tokens=t%261&appkey=a%2Bb%3D");

  const replace = vi.fn<(address: string) => void>();
  const source = { location: { replace } };
  // The same object serves as the frame's window and as the source of the messages, and its
  // `replace` records navigation.
  Object.defineProperty(frame, "contentWindow", { value: source });
  const sendMessage = (message: object) => {
    const event = { data: JSON.stringify(message), origin: "https://ins.example", source };
    act(() => void window.dispatchEvent(Object.assign(new Event("message"), event)));
  };
  sendMessage({ name: "changeDocTitle", data: { title: "王建国的保单" } });
  // A message without data must leave the title as it was, which the heading check below confirms.
  sendMessage({ name: "changeDocTitle" });
  // Simulates a tap on a link. Without it, the second address would count as a redirect, and 返回 would close the screen.
  frame.focus();
  for (const page of ["list", "policy"]) sendMessage({ type: "address", data: { url: `https://ins.example/${page}` } });
  sendMessage({ name: "navState", data: { canGoBack: true } });
  dom.getByRole("heading", { name: "王建国的保单" });
  fireEvent.click(dom.getByRole("button", { name: "返回" }));
  // 返回 went to the previous address inside the frame, so the screen itself stayed open.
  expect([replace.mock.calls, back.mock.calls]).toEqual([[["https://ins.example/list"]], []]);
  fireEvent.click(dom.getByRole("button", { name: "关闭" }));
  expect(back).toHaveBeenCalledOnce();
});
