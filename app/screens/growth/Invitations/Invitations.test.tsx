/*
 * Drives the invitations screen through its rendered DOM, with the network calls and the share
 * sheet replaced by spies. Before each test, a user signs in and every call gets a successful
 * reply: sharing is allowed and there is one partner. A test then overrides single replies before
 * it opens the screen, because the screen asks for most of them as it opens. Without a screen name
 * both tabs are available, otherwise only the card or only the list.
 */
import { cleanup, fireEvent, screen as dom } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { screenName } from "@/common";
import type { ScreenName } from "@/common/screenName";
import { api } from "@/net/api";
import type { MyInfo } from "@/net/calls/adviser";
import { adviser, renderAsync, press, signIn, spaceOutTaps } from "@tests/support/screens";
import { Invitations } from "./Invitations";

/**
 * The company and the group have different names, so the test of the contact details can tell
 * which of them a row shows.
 */
const user = {
  ...adviser,
  name1: "a2V5",
  name: "张三",
  enterpirseName: "甲公司",
  belongToName: "甲集团",
  pictureUrl: "https://files.example/zhang.png",
};

/**
 * Lives outside the tests so that they can read its calls. `beforeEach` resets it, so no calls
 * carry over from the previous test.
 */
const sheet = vi.fn<Invitations["showShareSheet"]>();
const open = (name?: ScreenName) => renderAsync(<Invitations screenName={name} />);
const share = () => press("分享");
/**
 * Can be called again within a test: the later reply replaces the one from `beforeEach`, but only
 * for screens opened afterwards.
 */
const config = (reply: Awaited<ReturnType<typeof api.searchAdvistorAppConfig>>) =>
  vi.spyOn(api, "searchAdvistorAppConfig").mockResolvedValue(reply);

beforeEach(async () => {
  spaceOutTaps();
  await signIn(user);
  config({ success: true, data: { inviteShare: true } });
  vi.spyOn(api, "getMyInfo").mockResolvedValue({ success: true, data: user as MyInfo });
  vi.spyOn(api, "getCompanyDetail").mockResolvedValue({
    success: true,
    data: { name: "甲公司", phone: "", address: "世纪大道 88 号", pictureUrl: "", introduce: "" },
  });
  vi.spyOn(api, "getMyIfaReservation").mockResolvedValue({
    success: true,
    data: { list: [{ id: 7, name: "周明远", mobile: "13800138001" }], totalCount: 1 },
  });
  vi.spyOn(Invitations.prototype, "showShareSheet").mockImplementation(sheet.mockReset());
});

it("shares a link with the enterprise's text, or with the default one", async () => {
  const words = vi.spyOn(api, "searchCardShareCopywritingConfig");
  // The placeholder occurs twice, so the test fails if only the first one is replaced. The second
  // reply is a failure, which must lead to the default text without showing its message.
  words.mockResolvedValueOnce({ success: true, data: { cooperationInvitationDesc: "##name##邀请您，找##name##" } });
  words.mockResolvedValueOnce({ success: false, msg: "服务繁忙" });
  await open();
  await share();
  await share();
  expect(sheet.mock.calls.map(([{ text }]) => text)).toEqual(["张三邀请您，找张三", "赶快点击加入我们吧!"]);
  const [{ title, img, url }] = sheet.mock.lastCall!;
  expect([title, img]).toEqual(["张三诚邀您加入甲公司", user.pictureUrl]);
  // The shared link carries the address of the actual page in its own `url` parameter, so two URLs
  // have to be parsed, the outer one first.
  const page = new URL(new URL(url!).searchParams.get("url")!);
  expect(page.pathname).toBe("/share/cooperateShareOut");
  expect(Object.fromEntries(page.searchParams)).toMatchObject({ faId: "fa101", entId: "11" });
  expect(dom.queryByText("服务繁忙")).toBeNull();
});

it("shares nothing if the enterprise doesn't allow it or its settings can't be loaded", async () => {
  for (const reply of [
    { success: true, data: {} },
    { success: true, data: { inviteShare: false } },
    { success: false, msg: "服务繁忙" },
  ]) {
    config(reply);
    await open();
    await share();
    expect(sheet).not.toHaveBeenCalled();
    // Only the failed reply has a message to show. The two successful ones just leave the button
    // without effect.
    if (!reply.success) dom.getByText("服务繁忙");
    // Unmounts this round's screen, otherwise the next round would find two share buttons.
    cleanup();
  }
});

it("shows the adviser's contact details, with the enterprise's address if the adviser has none", async () => {
  await open(screenName.INVITATIONS_CARD);
  // Pairs each term with the element after it, so the order of the rows is checked as well as
  // their text.
  expect(dom.getAllByRole("term").map(({ textContent, nextSibling }) => [textContent, nextSibling?.textContent])).toEqual([
    ["手机号码", "138 0013 8000"],
    ["公司", "甲公司"],
    ["公司地址", "世纪大道 88 号"],
  ]);
  expect(dom.queryByText("周明远")).toBeNull();
});

it("shows the server's message if the adviser's details can't be loaded, but no error of the enterprise's address", async () => {
  const toast = vi.spyOn(Invitations.prototype, "showToast").mockReturnValue();
  vi.mocked(api.getCompanyDetail).mockResolvedValue({ success: false, msg: "地址有误" });
  await open(screenName.INVITATIONS_CARD);
  expect(toast).not.toHaveBeenCalled();
  cleanup();
  vi.mocked(api.getMyInfo).mockResolvedValue({ success: false, msg: "服务繁忙" });
  await open(screenName.INVITATIONS_CARD);
  expect(toast.mock.calls).toEqual([["服务繁忙"]]);
});

it("lists partners, who can be called and opened", async () => {
  const call = vi.spyOn(Invitations.prototype, "call").mockReturnValue();
  const push = vi.spyOn(Invitations.prototype, "pushModal").mockReturnValue();
  await open(screenName.INVITATIONS_LIST);
  dom.getByText("累计签约金额0万元");
  fireEvent.click(dom.getByRole("button", { name: "拨打电话" }));
  fireEvent.click(dom.getByRole("button", { name: "周明远" }));
  expect(call.mock.calls).toEqual([["13800138001"]]);
  // Only the id and the name are passed on, although the record also contains a mobile number.
  expect(push.mock.calls).toEqual([[screenName.INVITATIONS_DETAIL, { id: 7, name: "周明远" }]]);
});
