/*
 * Checks the path screen from the outside: the text of its steps, its behaviour when loading
 * fails, and the screens that it opens. The server call is stubbed, and pushModal is replaced on
 * the prototype, so a press that would open a screen is only recorded in push.
 */
import { cleanup, screen as dom } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { api, screenName } from "@/common";
import type { RelayPath } from "@/net/records/RelayPath";
import { renderAsync, press, signIn } from "@tests/support/screens";
import { VisitorPath } from "./VisitorPath";

const item = { wechatInfoId: "900073", unionid: "u73", nickName: "米粒妈妈" };
const push = vi.fn<(screen: string, params: object) => void>();

beforeEach(async () => {
  await signIn();
  // mockReset returns the mock itself, so this line both forgets the calls of the previous test
  // and installs push.
  vi.spyOn(VisitorPath.prototype, "pushModal").mockImplementation(push.mockReset());
});

const open = (param?: RelayPath) => {
  // Has to come before the rendering, or the screen's first request would miss the stub.
  vi.spyOn(api, "getNewAddPath").mockResolvedValue({ success: true, param });
  return renderAsync(<VisitorPath item={item} />);
};
/**
 * The first paragraph belongs to the source of the visitor and is skipped. The steps in these
 * tests have no time, so each text starts with "- ", which is cut off.
 */
const steps = () => [...document.querySelectorAll("section p")].slice(1).map(({ textContent }) => textContent?.replace("- ", ""));

// The step whose receiverRealm is "USER" carries the nickname "小林", but the signed-in adviser's
// name is shown instead. "FAX" stands for a type that the app doesn't know: its text ends after
// the verb.
it("describes each step, and shows the adviser's current name", async () => {
  await open({
    viewPaths: [
      { type: "SHARE_CHAT", receiverRealm: "USER", nickname: "小林" },
      { type: "SHARE", nickname: "Leo" },
      { type: "FAX" as "SHARE", nickname: "小确幸" },
      { type: "VIEW", nickname: "米粒妈妈", duration: 3725 },
    ],
  });
  expect(dom.getByText("林晓峰")).toBeTruthy();
  expect(dom.queryByText("小林")).toBeNull();
  expect(steps()).toEqual(["转发到: 微信好友", "转发了:微信", "转发到: ", "访问了: 01小时02分05秒"]);
});

// The head is drawn around the body, so it can still be pressed while the body shows the error.
it("opens the visitor even if the path can't be loaded, and offers to load it again", async () => {
  vi.spyOn(api, "getNewAddPath").mockResolvedValue({ success: false, msg: "服务繁忙" });
  await renderAsync(<VisitorPath item={item} />);
  await press(/米粒妈妈/);
  // The new answer must be in place before the press on retry, which sends the request again.
  vi.mocked(api.getNewAddPath).mockResolvedValue({ success: true, param: { viewPaths: [{ type: "SHARE", nickname: "Leo" }] } });
  await press(/服务繁忙.*点击重试/);
  dom.getByText("Leo");
  expect(push.mock.calls).toEqual([
    [screenName.LEADS_TRACK_DETAIL, { customer: expect.objectContaining({ wechatId: "900073", unionid: "u73" }) }],
  ]);
});

// The poster has an id but no screen, so its title isn't a button. The business card has a screen
// and needs no id.
it("opens the shared content only if there is a screen for it", async () => {
  await open({ header: { title: "生日快乐", respondent: { realm: "POSTER", entityId: 3 } } });
  expect(dom.queryByRole("button", { name: "生日快乐" })).toBeNull();
  // Removes the first screen, so that the next queries see only the second.
  cleanup();
  await open({ header: { title: "我的智能名片", respondent: { realm: "MICROMARKETING" } } });
  await press("营销主页");
  expect(push.mock.calls).toEqual([[screenName.LEADS_CARD, expect.objectContaining({ token: "t" })]]);
});
