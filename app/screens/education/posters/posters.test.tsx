/*
 * Renders the posters with a mocked server and checks which QR code they show and what is recorded
 * when they are shared. The mocks pass a numbered share id from `getParentId` through the scene
 * into the code's picture, so a picture such as "code-s2" tells which share it belongs to. The
 * tests compare that id with the one in the recorded share. The setup runs before each test and
 * starts the numbering again at s1.
 */
import { screen as dom } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { qrCodePicture } from "@/components/Share/qrCodePicture";
import { imageCache } from "@/native/pictures/imageCache";
import { api } from "@/net/api";
import { PosterScreen } from "@/uiKit";
import { renderAsync, press, signIn, spaceOutTaps } from "@tests/support/screens";
import { EducationPoster, type EducationPosterParams } from "./EducationPoster";
import { LiveShowPoster } from "./LiveShowPoster";

const topic = { id: 71, type: "TOPIC", title: "资产配置" } as const;
const data = { poster: "/poster.png", title: "十节课" };

/**
 * These mocks outlive a single test, so `beforeEach` resets each of them. Otherwise calls, and
 * replies queued with a `Once` method, would leak into the next test.
 */
const drawCode = vi.fn<typeof api.getWechatWxacode>();
const shorten = vi.fn<typeof api.getShortUrl>();
const record = vi.fn<typeof api.momentForward>();
const sharePicture = vi.fn<PosterScreen<{}>["sharePicture"]>();

const open = (params: EducationPosterParams) => renderAsync(<EducationPoster {...params} />);
/**
 * Returns only when the sheet is gone, so that the next call can't press a button of the previous
 * sheet.
 */
const share = async (target: string) => {
  await press("分享海报");
  await press(target);
  // The sheet closes with an animation.
  await vi.waitFor(() => expect(dom.queryByRole("button", { name: target })).toBeNull());
};
/** Returns the QR codes on the screen and on the copy that is shared. */
const codes = () => dom.queryAllByAltText<HTMLImageElement>("二维码").map(({ src }) => src);
/**
 * Returns the values behind each mini-program code, which are sent to `authAddString` as JSON.
 */
const scenes = () => vi.mocked(api.authAddString).mock.calls.map(([{ stringUrl }]) => JSON.parse(stringUrl));

beforeEach(async () => {
  spaceOutTaps();
  await signIn({ entId: 7 });
  let shares = 0;
  vi.spyOn(api, "getParentId").mockImplementation(async () => ({ success: true, param: `s${++shares}` }));
  // Answers with the share id alone, which then serves as the scene. For the first share the scene
  // is "s1", and the drawn code is "code-s1".
  vi.spyOn(api, "authAddString").mockImplementation(async ({ stringUrl }) => ({ success: true, data: JSON.parse(stringUrl).parentId }));
  vi.spyOn(api, "passportOtherParams").mockResolvedValue({ success: true });
  vi.spyOn(api, "weChatIsHaveSp").mockResolvedValue({ success: true, data: true });
  vi.spyOn(api, "getWechatWxacode").mockImplementation(
    drawCode.mockReset().mockImplementation(async ({ scene }) => ({ success: true, data: `code-${scene}` })),
  );
  vi.spyOn(api, "getShortUrl").mockImplementation(shorten.mockReset().mockResolvedValue({ success: true, param: "/s/1" }));
  vi.spyOn(api, "momentForward").mockImplementation(record.mockReset().mockResolvedValue({ success: true }));
  vi.spyOn(imageCache, "prefetch").mockResolvedValue(true);
  // Replaced on the base class, from which both posters inherit it.
  vi.spyOn(PosterScreen.prototype, "sharePicture").mockImplementation(sharePicture.mockReset().mockResolvedValue(true));
});

// The first share uses s1. The second uses s2 but fails, so it isn't recorded and its id isn't
// used up: the third share goes out under s2 as well. For the fourth, drawing fails, so s2 is used
// once more.
it("loads a new code for every share, and records the share whose code is on the picture", async () => {
  await open({ data, course: topic });
  expect(codes()).toEqual(Array(2).fill("data:image/png;base64,code-s1"));
  await share("微信好友");
  // False means that the picture wasn't shared.
  sharePicture.mockResolvedValueOnce(false);
  await share("朋友圈");
  await share("朋友圈");
  // If no new code can be loaded, the poster keeps the previous one, and the share is recorded under its id.
  drawCode.mockResolvedValueOnce({ success: false, msg: "服务繁忙" });
  await share("微信好友");
  expect(codes()).toEqual(Array(2).fill("data:image/png;base64,code-s2"));
  const named = { "respondent.realm": "TEACH", "respondent.entityId": 71, title: "十节课" };
  // Three records for four shares, as the failed one leaves none.
  expect(record.mock.calls.flat()).toEqual([
    { ...named, type: "SHARE_CHAT", id: "s1" },
    { ...named, type: "SHARE_MOMENTS", id: "s2" },
    { ...named, type: "SHARE_CHAT", id: "s2" },
  ]);
});

// The type of the course selects the page. Without a course, the code opens the list, and the
// scene carries neither `id` nor `shareRegisterSourceId`.
it.each<[params: EducationPosterParams, page: string, scene: object, realm: string]>([
  [{ data, course: topic }, "pages/learn/detail/subject", { id: 71, shareRegisterSourceId: 71 }, "TEACH"],
  [{ data, course: { id: 72, type: "AUDIO" } }, "pages/learn/detail/media", { id: 72, shareRegisterSourceId: 72 }, "TEACH"],
  [{ data }, "pages/learn/learn", {}, "TEACHSERIES"],
])("shows a code for the course or the list: %j", async (params, page, scene, realm) => {
  await open(params);
  // Comparing all calls also proves that opening the poster draws just one code.
  expect(drawCode.mock.calls).toEqual([[{ page, scene: "s1" }]]);
  // `enterSource` and `parentId` aren't among the values that `EducationPoster` passes; they are
  // added on the way to the server.
  const common = { faOutId: "fa101", enterSource: 1, shareRegisterSource: 13, shareRegisterSourceTitle: "十节课", parentId: "s1" };
  expect(scenes()).toEqual([{ ...common, ...scene }]);
  await share("微信好友");
  expect(record.mock.lastCall).toMatchObject([{ "respondent.realm": realm }]);
});

// 140014 leads to the web page by itself. Another refusal, such as 5, does so only if the
// enterprise also lacks a mini-program, hence the mocked `false` below.
it.each([140014, 5])("shows a code for the web page if the mini-program's code is refused with %s", async (code) => {
  drawCode.mockResolvedValue({ success: false, code });
  vi.mocked(api.weChatIsHaveSp).mockResolvedValue({ success: true, data: false });
  await open({ data, course: topic, center: true });
  expect(codes()).toEqual(Array(2).fill(qrCodePicture("/s/1")));
  // Reads the long address that was handed over for shortening, since the code itself contains
  // only "/s/1".
  const page = new URL(shorten.mock.lastCall![0].longUrl);
  expect(page.pathname).toBe("/share/investorTrain");
  // Search parameters are text, so the id 71 is expected as "71". `fromMark` comes from `center`.
  expect(Object.fromEntries(page.searchParams)).toMatchObject({ value: "71", parentId: "s1", shareRegisterSource: "11", fromMark: "true" });
});

it("hides the text below a missing code", async () => {
  shorten.mockResolvedValue({ success: false, msg: "服务繁忙" });
  // A show without a poster gets the composed layout, and without a short address there is no
  // code.
  await renderAsync(<LiveShowPoster data={{ id: 5 }} />);
  expect(codes()).toEqual([]);
  // The caption is found although it is hidden, because it stays in the document to keep its
  // space.
  expect(dom.getAllByText("长按查看内容详情").map(({ style }) => style.visibility)).toEqual(["hidden", "hidden"]);
  // The missing title, time and introduction, on the screen and on the copy that is shared.
  expect(dom.getAllByText("-")).toHaveLength(6);
});
