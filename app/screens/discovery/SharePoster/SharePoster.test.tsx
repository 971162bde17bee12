/*
 * Checks which QR code a share poster carries and how a share is recorded. The check for a
 * mini-program decides the path: with one, the code is a picture from the server for a page of the
 * mini-program; without one, it is drawn from a shortened web link. The stubs make the two
 * distinguishable, so the expected picture alone shows which path was taken. The poster is
 * rendered twice, on the screen and as the copy to share, which is why most expectations count
 * two.
 */
import { act, screen as dom } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { retryAll } from "@/common/retryAll";
import { qrCodePicture } from "@/components/Share/qrCodePicture";
import { api } from "@/net/api";
import { renderAsync, press, signIn, spaceOutTaps } from "@tests/support/screens";
import { SharePoster, type SharePosterParams } from "./SharePoster";

const salon = { no: "HD1", name: "年末资产配置沙龙", startTime: "2026-12-26 14:00:00", endTime: "2026-12-26 17:00:00", invitePeopleNum: 0 };
/**
 * `id` and `courseId` differ on purpose, so that the tests reveal which of them ends up in a link.
 */
const film = { id: 72, courseId: 320, title: "利率下行", speakerName: "陈静怡", summary: "存款利率降了三次" };

const record = vi.fn<typeof api.momentForward>();

const open = (params: SharePosterParams) => renderAsync(<SharePoster {...params} />);
/** Returns the QR codes on the screen and on the copy that is shared. */
const codes = () => dom.queryAllByAltText<HTMLImageElement>("二维码").map(({ src }) => src);
/**
 * Returns the spy, so that a test can put a different first reply in front of the lasting one.
 */
const hasMiniProgram = (data: boolean) => vi.spyOn(api, "weChatIsHaveSp").mockResolvedValue({ success: true, data });

beforeEach(async () => {
  spaceOutTaps();
  await signIn({ entId: 7 });
  let shares = 0;
  // Numbers the ids in the order of the calls, s1, s2 and so on, starting afresh for each test. An
  // expected id thus tells which call it came from.
  vi.spyOn(api, "getParentId").mockImplementation(async () => ({ success: true, param: `s${++shares}` }));
  vi.spyOn(api, "authAddString").mockResolvedValue({ success: true, data: "key" });
  // Returns the requested page as the picture's data, so the code's address shows for which page
  // it was made.
  vi.spyOn(api, "getWechatWxacode").mockImplementation(async ({ page }) => ({ success: true, data: page }));
  vi.spyOn(api, "getShortUrl").mockResolvedValue({ success: true, param: "/s/1" });
  vi.spyOn(api, "momentForward").mockImplementation(record.mockReset().mockResolvedValue({ success: true }));
  vi.spyOn(SharePoster.prototype, "sharePicture").mockResolvedValue(true);
});

it.each<[params: SharePosterParams, page: string, caption: string, scene: object]>([
  [{ type: "ACTIVITY", data: salon }, "pages/website/activity/detail", "长按查看活动详情", { id: "HD1", shareRegisterSource: 3 }],
  [{ type: "TOPIC", data: film }, "pages/learn/detail/subject", "长按查看专题详情", { id: 72, shareRegisterSource: 11 }],
  [{ type: "MEDIA", data: film }, "pages/learn/detail/media", "长按查看投教详情", { id: 72, shareRegisterSource: 11 }],
])("shows a code for the mini-program's page: %j", async (params, page, caption, scene) => {
  hasMiniProgram(true);
  await open(params);
  expect(codes()).toEqual(Array(2).fill(`data:image/png;base64,${page}`));
  expect(dom.getAllByText(caption)).toHaveLength(2);
  // The parameters aren't in the page's path but in a JSON string that is stored through
  // `authAddString`, so they are checked there.
  const stored = JSON.parse(vi.mocked(api.authAddString).mock.lastCall![0].stringUrl);
  // For the mini-program, `shareRegisterSourceId` equals the `id` of the same row, so a course is
  // registered under 72. The web page below uses the `courseId`, 320.
  expect(stored).toMatchObject({ ...scene, faOutId: "fa101", enterSource: 1, parentId: "s1", shareRegisterSourceId: scene["id" as never] });
});

it.each<[params: SharePosterParams, path: string, query: object]>([
  [{ type: "ACTIVITY", data: salon }, "/share/discoverAsk", { value: "HD1", shareRegisterSource: "3", shareRegisterSourceId: "HD1" }],
  [{ type: "MEDIA", data: film }, "/share/investorTrain", { value: "72", shareRegisterSource: "11", shareRegisterSourceId: "320" }],
])("shows a code for the web page, without a caption, if the enterprise has no mini-program: %j", async (params, path, query) => {
  hasMiniProgram(false);
  await open(params);
  expect(codes()).toEqual(Array(2).fill(qrCodePicture("/s/1")));
  expect(dom.queryByText(/^长按查看/)).toBeNull();
  const link = new URL(vi.mocked(api.getShortUrl).mock.lastCall![0].longUrl);
  // The long link may carry the real page in its `url` parameter; otherwise the link itself is the
  // page.
  const page = new URL(link.searchParams.get("url") ?? link.href);
  expect(page.pathname).toBe(path);
  expect(Object.fromEntries(page.searchParams)).toMatchObject({
    ...query,
    parentId: "s1",
    faId: "fa101",
    shareRegisterSourceFaId: "fa101",
  });
});

it("has no code if the check for a mini-program fails, but loads one for sharing and records that share", async () => {
  // A failed check isn't treated as "no mini-program": the poster stays without a code until the
  // user shares it.
  vi.spyOn(api, "weChatIsHaveSp").mockResolvedValue({ success: false, msg: "服务繁忙" });
  await open({ type: "ACTIVITY", data: salon });
  dom.getByText("服务繁忙");
  expect(codes()).toEqual([]);
  await press("分享海报");
  // Sharing can't go without a code, so it falls back to the one for the web page, which then also
  // appears on the screen.
  expect(codes()).toEqual(Array(2).fill(qrCodePicture("/s/1")));
  await press("朋友圈");
  const named = { "respondent.realm": "ACTIVITY", "respondent.entityId": "HD1", title: "年末资产配置沙龙" };
  // Exactly one share is recorded. Its id is s2, the second one handed out, and not the first.
  expect(record.mock.calls).toEqual([[{ ...named, type: "SHARE_MOMENTS", id: "s2" }]]);
});

it("repeats a failed check for a mini-program", async () => {
  // The failure is used up by the first check, and the repeated one gets true.
  hasMiniProgram(true).mockResolvedValueOnce({ success: false, msg: "网络连接失败" });
  await open({ type: "ACTIVITY", data: salon });
  expect(codes()).toEqual([]);
  // Repeats the failed check without any press on the screen; both the code and its caption must
  // then appear.
  await act(async () => retryAll());
  expect(codes()).toEqual(Array(2).fill("data:image/png;base64,pages/website/activity/detail"));
  expect(dom.getAllByText("长按查看活动详情")).toHaveLength(2);
});

it("shows at most three labels, and an activity without a limit", async () => {
  hasMiniProgram(true);
  await open({ type: "ACTIVITY", data: { ...salon, activityLabelStr: ["甲", "乙", "丙", "丁"] } });
  // The activity's `invitePeopleNum` is 0, which must appear as "不限" and not as a number.
  for (const text of ["甲", "丙", "2026.12.26 14:00 至 2026.12.26 17:00", "不限"]) expect(dom.getAllByText(text)).toHaveLength(2);
  expect(dom.queryByText("丁")).toBeNull();
});
