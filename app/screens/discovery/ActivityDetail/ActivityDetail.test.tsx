/*
 * Renders the activity page against a stubbed server and checks what it opens, shares, records and
 * adds to calendars. The stubs set up before each test describe a released activity with open
 * sign-up, both share channels and a mini-program, and a test overrides just the replies it is
 * about. Navigation, sharing and the phone's calendar are replaced by mocks, so the tests compare
 * the calls that would have left the page.
 */
import { act, screen as dom, waitFor } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { env, screenName } from "@/common";
import { addToPhoneCalendar } from "@/native/phoneCalendar";
import { ShareUtil } from "@/native/sharing/ShareUtil";
import { api } from "@/net/api";
import type { Activity } from "@/net/records/Activity";
import { renderAsync, press, signIn, spaceOutTaps } from "@tests/support/screens";
import { ActivityDetail } from "./ActivityDetail";

// Replaces the whole module, so that no test reaches the native calendar. The mock resolves, as
// the page awaits it.
vi.mock("@/native/phoneCalendar", () => ({ addToPhoneCalendar: vi.fn<typeof addToPhoneCalendar>(async () => {}) }));

/**
 * `releaseStatus` 1 keeps the page open, `signUpStatus` 2 enables the main button, and `shareCfg`
 * 1 shows the share button. The tests change these one by one.
 */
const salon: Activity = {
  no: "HD1",
  name: "沙龙",
  summary: "现场答疑",
  pictureUrl: "https://oss/1.png",
  startTime: "2026-12-19 14:00:00",
  releaseStatus: 1,
  signUpStatus: 2,
  signUpStatusStr: "立即报名",
  shareCfg: 1,
  shareChannel: [1, 2],
  fileUrl: [{ fileName: "手册.pdf", fileUrl: "https://oss/1.pdf" }],
  videoUrl: [{ fileName: "回顾.mp4", fileUrl: "https://oss/1.mp4" }],
  relatedProduct: [{ id: 40001, firstProperty: 3 }],
};

const load = vi.fn<typeof api.getActivityDetailNew>();
/**
 * Stands in for both `showModal` and `pushModal`, so one list holds the opened screens in their
 * order, whichever way they were opened.
 */
const opened = vi.fn<(screen: string, params: object) => void>();
const back = vi.fn<() => void>();

const open = () => renderAsync(<ActivityDetail activity={{ no: "HD1" }} />);
/**
 * The target is an entry of the share sheet, so the sheet has to be opened first.
 */
const shareWith = async (target: string) => {
  await press("分享获客");
  await press(target);
};

beforeEach(async () => {
  spaceOutTaps();
  // The module mock outlives a test, so its calls are cleared here. The tests compare whole lists
  // of calls, and a leftover one would fail them.
  vi.mocked(addToPhoneCalendar).mockClear();
  await signIn();
  vi.spyOn(api, "weChatIsHaveSp").mockResolvedValue({ success: true, data: true });
  // `mockReset` also drops unused one-time replies, so a failure queued by one test can't reach
  // the next.
  vi.spyOn(api, "getActivityDetailNew").mockImplementation(load.mockReset().mockResolvedValue({ success: true, data: salon }));
  vi.spyOn(api, "activityViewAdd").mockReset().mockResolvedValue({ success: true });
  // An entry of `investList` opens the service's detail screen, and one of `instList` opens an
  // online insurance page.
  const related = { investList: [{ prdId: 5, name: "稳健一号" }], instList: [{ prdId: 40001, prdName: "重疾险" }] };
  vi.spyOn(api, "relatedProductList").mockResolvedValue({ success: true, data: related });
  // This "s1" comes back as the `parentId` in shared pages and as the `id` of the forwarding
  // record.
  vi.spyOn(api, "getParentId").mockResolvedValue({ success: true, param: "s1" });
  vi.spyOn(api, "authAddString").mockResolvedValue({ success: true, data: "key" });
  vi.spyOn(api, "momentForward").mockReset().mockResolvedValue({ success: true });
  vi.spyOn(ShareUtil, "share").mockReset().mockReturnValue();
  vi.spyOn(ShareUtil, "shareMin").mockReset().mockReturnValue();
  opened.mockReset();
  vi.spyOn(ActivityDetail.prototype, "showModal").mockImplementation(opened);
  vi.spyOn(ActivityDetail.prototype, "pushModal").mockImplementation(opened);
  vi.spyOn(ActivityDetail.prototype, "back").mockImplementation(back.mockReset());
});

it("opens the files, services, sign-ups and poster, and counts one view even after a retry", async () => {
  // Only the first load fails. The retry gets the default reply with `salon`.
  load.mockResolvedValueOnce({ success: false, msg: "服务繁忙" });
  await open();
  await press(/服务繁忙.*点击重试/);
  for (const name of ["手册.pdf", "回顾.mp4", /稳健一号/, /重疾险/, "查看报名", "立即报名"]) await press(name);
  await shareWith("生成海报");
  // Six presses in the loop and the poster make seven screens.
  await waitFor(() => expect(opened).toHaveBeenCalledTimes(7));
  expect(opened.mock.calls).toEqual([
    [screenName.COMPONENTS_PDF, { title: "手册.pdf", uri: "https://oss/1.pdf", showWatermark: true }],
    [screenName.PLAINVIDEO, { title: "回顾.mp4", videoUrl: "https://oss/1.mp4" }],
    [screenName.SERVICE_DETAIL, expect.objectContaining({ product: expect.objectContaining({ id: 5 }) })],
    [screenName.SERVICE_ONLINEINS, { uri: expect.stringContaining("/product?isrn=1&id=40001&") }],
    [screenName.DISCOVERY_ACTIVITY_APPLY, { activityId: "HD1" }],
    [screenName.DISCOVERY_ACTIVITY_ENROLLMENT, { activityId: "HD1" }],
    [screenName.SHAREPOSTER, { type: "ACTIVITY", data: salon }],
  ]);
  // The view is counted when the page mounts, not when the activity loads. Two loads therefore
  // still give one call.
  expect(vi.mocked(api.activityViewAdd).mock.calls).toEqual([[{ acNo: "HD1", sourceId: 1 }]]);
});

it("hides services that can't be loaded, and offers only allowed actions", async () => {
  vi.mocked(api.relatedProductList).mockResolvedValue({ success: false });
  // `signUpStatus` 3 isn't the open state, so the button keeps the server's text but can't be
  // pressed.
  load.mockResolvedValue({ success: true, data: { ...salon, shareCfg: 0, signUpStatus: 3, signUpStatusStr: "报名已结束" } });
  await open();
  expect(dom.queryByText("推荐保险")).toBeNull();
  expect(dom.queryByRole("button", { name: "分享获客" })).toBeNull();
  expect(dom.getByRole<HTMLButtonElement>("button", { name: "报名已结束" }).disabled).toBe(true);
});

it("shows an activity before its services have loaded", async () => {
  // A promise that never settles keeps the services loading for the whole test. It would hang the
  // page if the page waited for them.
  vi.mocked(api.relatedProductList).mockReturnValue(new Promise(() => {}));
  await open();
  dom.getByText("沙龙");
  expect(dom.queryByLabelText("加载中")).toBeNull();
});

it("closes when the activity was withdrawn", async () => {
  // Has to come before the page opens, so that the timer behind the toast is a fake one.
  vi.useFakeTimers();
  load.mockResolvedValue({ success: true, data: { ...salon, releaseStatus: 2 } });
  await open();
  dom.getByText("内容已失效！");
  // The message comes first: the page hasn't gone back yet, and the withdrawn activity isn't shown
  // meanwhile.
  expect([back.mock.calls.length, dom.queryByText("沙龙")]).toEqual([0, null]);
  await act(() => vi.advanceTimersByTimeAsync(5000));
  // Restored before the last check, so a failure there doesn't leave fake timers to later tests.
  vi.useRealTimers();
  expect(back).toHaveBeenCalledOnce();
});

it("reports a missing activity without offering a retry", async () => {
  // The call succeeds but brings no activity, so trying again would be pointless.
  load.mockResolvedValue({ success: true });
  await open();
  dom.getByText("内容已失效");
  expect(dom.queryByText("点击重试")).toBeNull();
});

it("adds the activity to both calendars after a confirmation, and to the phone's even if the server refuses", async () => {
  // The one-time refusal answers the first confirmation, and the default set on the next line
  // answers the second.
  const note = vi.spyOn(api, "addMarketingActivity").mockResolvedValueOnce({ success: false, msg: "活动已取消" });
  note.mockResolvedValue({ success: true });
  await open();
  await press("添加日历");
  await press("取消");
  // Cancelling must add nothing. The final lists prove it, as they hold two calls for three
  // openings of the question.
  await waitFor(() => expect(dom.queryByText("要将活动添加到工作日历中吗？")).toBeNull());
  for (const message of ["活动已取消", "添加成功"]) {
    await press("添加日历");
    await press("确定");
    await dom.findByText(message);
    await waitFor(() => expect(dom.queryByText("要将活动添加到工作日历中吗？")).toBeNull());
  }
  // The server's time has no zone and is read as UTC+8: 14:00 there is 06:00 UTC, wherever the
  // test runs.
  const event = { title: "沙龙", description: "现场答疑", start: new Date("2026-12-19T14:00:00+08:00") };
  expect(vi.mocked(addToPhoneCalendar).mock.calls).toEqual([[event], [event]]);
  expect(note.mock.calls).toEqual([[{ value: "HD1" }], [{ value: "HD1" }]]);
});

/**
 * What is recorded about a forwarded activity, apart from the `type`, which depends on the target.
 */
const record = { "respondent.realm": "ACTIVITY", "respondent.entityId": "HD1", title: "沙龙", id: "s1" };

it("shares a card of the mini-program with a friend, but nothing if its page can't be created", async () => {
  // Refuses the first attempt only. The second gets "key", which ends up as the `scene` of the
  // page's path.
  vi.mocked(api.authAddString).mockResolvedValueOnce({ success: false, msg: "保存失败" });
  await open();
  await shareWith("微信好友");
  await dom.findByText("保存失败");
  expect(ShareUtil.shareMin).not.toHaveBeenCalled();
  expect(api.momentForward).not.toHaveBeenCalled();
  // Waits for the old sheet to go, so that the next press meets a newly opened one.
  await waitFor(() => expect(dom.queryByRole("button", { name: "微信好友" })).toBeNull());

  await shareWith("微信好友");
  expect(JSON.parse(vi.mocked(api.authAddString).mock.lastCall![0].stringUrl)).toEqual({
    faOutId: "fa101",
    id: "HD1",
    enterSource: 1,
    parentId: "s1",
    shareRegisterSource: 3,
    shareRegisterSourceId: "HD1",
    shareRegisterSourceTitle: "沙龙",
  });
  const thumbnail = "https://oss/1.png?x-oss-process=image/resize,m_fill,h_768,w_960/format,jpg";
  const page = "pages/website/activity/detail?scene=key";
  // Text, picture, page and title are compared. Later arguments are left out.
  expect(vi.mocked(ShareUtil.shareMin).mock.lastCall!.slice(0, 4)).toEqual(["现场答疑", thumbnail, page, "沙龙"]);
  expect(vi.mocked(api.momentForward).mock.calls).toEqual([[{ ...record, type: "SHARE_CHAT" }]]);
});

// Both conditions for a card are needed. The first case has a friend but no mini-program, the
// second a mini-program but not a friend, so both send a link.
it.each([
  { target: "微信好友", hasMiniProgram: undefined, isPlexa: false, type: "SHARE_CHAT" },
  { target: "朋友圈", hasMiniProgram: true, isPlexa: true, type: "SHARE_MOMENTS" },
])("shares a link to $target: %j", async ({ target, hasMiniProgram, isPlexa, type }) => {
  vi.spyOn(env, "isPlexa", "get").mockReturnValue(isPlexa);
  vi.mocked(api.weChatIsHaveSp).mockResolvedValue({ success: true, data: hasMiniProgram });
  await open();
  await shareWith(target);
  const [text, , link, title] = vi.mocked(ShareUtil.share).mock.lastCall!;
  expect([text, title]).toEqual(["现场答疑", "沙龙"]);
  // The shared link wraps the real page in its `url` parameter, so it is parsed twice.
  const page = new URL(new URL(link!).searchParams.get("url")!);
  expect(page.pathname).toBe("/share/discoverAsk");
  // Query values are strings, hence "3" here and the number 3 in the mini-program's JSON. Further
  // parameters are allowed.
  expect(Object.fromEntries(page.searchParams)).toMatchObject({
    value: "HD1",
    entId: "11",
    faId: "fa101",
    parentId: "s1",
    shareRegisterSource: "3",
    shareRegisterSourceId: "HD1",
    shareRegisterSourceFaId: "fa101",
  });
  expect(vi.mocked(api.momentForward).mock.calls).toEqual([[{ ...record, type }]]);
});
