/*
 * Checks the share card on its own first, then the conditions under which the screen offers to
 * share. The second test sends `policy` and `screen` messages in the site's name. The screen keeps
 * the last value of each in its state, so every message changes one condition while the other one
 * stays as it was.
 */
import { act, fireEvent, screen as dom } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { env } from "@/common/env";
import { renderAsync, signIn } from "@tests/support/screens";
import { policyCard } from "./policyCard";
import { PolicyQuery } from "./PolicyQuery";

// `slice(-4)` cuts `BD20260001` down to `0001`, while `A1` is shorter than four characters and
// stays whole.
it.each([
  ["BD20260001", "Hi王建国, 您的保单报告已生成0001, 请点击查看详情"],
  ["A1", "Hi王建国, 您的保单报告已生成A1, 请点击查看详情"],
])("includes only the last four characters of the policy's code: %s", (policyCode, text) => {
  env.kro = { ...env.kro, insH5: "https://ins.example" };
  const policy = { policyCode, ownerName: "王建国", productName: "百万医疗险", policyId: 7, actionType: "PAY", shareImg: "/a.png" };
  expect(policyCard(policy, 11)).toEqual({
    text,
    img: "https://ins.example/a.png",
    url: "https://ins.example/net/verify?actionType=PAY&entId=11&policyId=7",
    title: "【保单详情】百万医疗险",
  });
});

it("can share only the details of a policy that was paid online", async () => {
  // Hides the error that the frame prints in tests, where it can't load anything.
  vi.spyOn(process.stderr, "write").mockReturnValue(true);
  env.kro = { ...env.kro, insH5: "https://ins.example" };
  await signIn({ token: "t&1", name1: "a+b=" });
  // The promise never settles, so nothing that waits for the share goes on during the test.
  const share = vi.spyOn(PolicyQuery.prototype, "showShare").mockReturnValue(new Promise(() => {}));
  await renderAsync(<PolicyQuery />);
  const frame = dom.getByTitle<HTMLIFrameElement>("网页内容");
  expect(frame.src).toBe("https://ins.example/policylist?tab=advisor&adviserId=101&tokens=t%261&isrn=1&entId=11&appkey=a%2Bb%3D");

  const source = {};
  Object.defineProperty(frame, "contentWindow", { value: source });
  const sendFromPage = (name: string, data: object) =>
    act(() => {
      const sent = { data: JSON.stringify({ name, data }), origin: "https://ins.example", source };
      window.dispatchEvent(Object.assign(new Event("message"), sent));
    });
  const canShare = () => dom.queryByRole("button", { name: "分享" }) !== null;
  // The policy alone isn't enough: it was paid online, but the site hasn't yet said that it shows
  // `policyDetail`.
  sendFromPage("policy", { policyId: 7, actionType: "ACTION_TYPE_ONLINE_PAY" });
  expect(canShare()).toBe(false);
  sendFromPage("screen", { screen: "policyDetail" });
  fireEvent.click(dom.getByRole("button", { name: "分享" }));
  expect(share).toHaveBeenCalledExactlyOnceWith(expect.objectContaining({ options: 1 }));
  // The screen is still `policyDetail`. Only the new action type takes the button away.
  sendFromPage("policy", { policyId: 8, actionType: "ACTION_TYPE_ONLINE_ORDER" });
  expect(canShare()).toBe(false);
});
