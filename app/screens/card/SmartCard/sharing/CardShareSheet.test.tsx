/*
 * Runs the share sheet on a minimal screen, with the server, the picture capture and the WeChat
 * calls replaced by mocks. The tests press the sheet's buttons and then compare what was sent or
 * saved with what was recorded as a share. Fake share ids are numbered and travel unchanged
 * through scene and QR code, so a mismatch between picture, page and record shows up as a
 * different number. Defaults are set before each test, and a test overrides single answers, often
 * after opening the sheet so that the first load still succeeds.
 */
import { act, render, screen as dom } from "@testing-library/react";
import { createRef } from "react";
import { beforeEach, expect, it, vi } from "vitest";
import { CardStore } from "@/cards/cardLibrary";
import { env } from "@/common";
import * as pictures from "@/native/pictures/captureView";
import { ShareUtil } from "@/native/sharing/ShareUtil";
import { api } from "@/net/api";
import type { MyInfo } from "@/net/calls/adviser";
import { Screen } from "@/uiKit";
import { adviser, press, signIn, spaceOutTaps } from "@tests/support/screens";
import { CardShareSheet, type CardShareSheetHandle } from "./CardShareSheet";

// Replaces the exports with automatic mocks, so no element is really turned into a picture.
// `beforeEach` supplies the result.
vi.mock("@/native/pictures/captureView");

/**
 * `independent` has to be false, because `prepare` doesn't reload the card and the user for
 * independent advisers, and the test with the changed name relies on that reload.
 */
const user = { ...adviser, entId: 7, independent: false };
const refusal = { success: false, msg: "服务繁忙" };
/**
 * The details expected in each share record, in addition to its type and id.
 */
const card = { "respondent.realm": "MICROMARKETING", "respondent.entityId": null };

const cover = createRef<CardShareSheetHandle>();

/**
 * The smallest host for the sheet. It uses a real `Screen`, because `CardSharing` calls the
 * screen's own methods for loading, saving and sharing.
 */
class Page extends Screen {
  readonly #cardStore = new CardStore();
  override renderBody() {
    return <CardShareSheet ref={cover} host={this} cardStore={this.#cardStore} />;
  }
}

/**
 * These mocks outlive a single test, so that tests can queue answers and read calls. `beforeEach`
 * resets them, which also drops queued answers that a test didn't use up.
 */
const scene = vi.fn<typeof api.authAddString>();
const record = vi.fn<typeof api.momentForward>();
const save = vi.fn<Screen["savePicture"]>();
const send = vi.fn<typeof ShareUtil.shareMin>();

const open = async () => {
  render(<Page />);
  // The async `act` lets the work started by `show` proceed and React draw the result before the
  // first button is pressed.
  await act(async () => cover.current!.show());
};
/** Returns the share id in the picture's QR code. */
const codeIn = (view: HTMLElement | null) => view?.querySelector<HTMLImageElement>("[alt=名片码]")?.src.split(",")[1];

beforeEach(async () => {
  await signIn(user);
  spaceOutTaps();
  // Starts again for each test, so the first share id that is granted is "share1".
  let shares = 0;
  vi.spyOn(api, "getMyInfo").mockResolvedValue({ success: true, data: user as MyInfo });
  vi.spyOn(api, "getCompanyDetail").mockResolvedValue({ success: true });
  vi.spyOn(api, "getParentId").mockImplementation(async () => ({ success: true, param: `share${++shares}` }));
  // Returns the share id as the scene, and `getWechatWxacode` returns the scene as the picture.
  // For "share1" the image source therefore ends in ",share1", which is the part that `codeIn`
  // reads.
  scene.mockReset().mockImplementation(async ({ stringUrl }) => ({ success: true, data: JSON.parse(stringUrl).parentId }));
  vi.spyOn(api, "authAddString").mockImplementation(scene);
  vi.spyOn(api, "getWechatWxacode").mockImplementation(async (sent) => ({ success: true, data: sent.scene }));
  // Contains the placeholder twice, to check that both are replaced by the name.
  vi.spyOn(api, "searchCardShareCopywritingConfig").mockResolvedValue({
    success: true,
    data: { advisiorName: "##name##的名片，##name##敬上" },
  });
  vi.spyOn(api, "weChatIsHaveSp").mockResolvedValue({ success: true, data: true });
  vi.spyOn(api, "upload").mockResolvedValue(true);
  vi.spyOn(api, "momentForward").mockImplementation(record.mockReset().mockResolvedValue({ success: true }));
  vi.spyOn(Page.prototype, "savePicture").mockImplementation(save.mockReset().mockResolvedValue(true));
  vi.spyOn(Page.prototype, "sharePicture").mockResolvedValue(true);
  vi.spyOn(ShareUtil, "shareMin").mockImplementation(send.mockReset());
  vi.mocked(pictures.captureView).mockReset().mockResolvedValue("data:image/png;base64,");
});

// A code counts as used only after a successful share. The failed save leaves "share1" for the
// second attempt, and the moments then get "share2".
it("gives each shared picture a new code, and records the share of that code", async () => {
  await open();
  save.mockResolvedValueOnce(false);
  await press("保存图片");
  expect(record).not.toHaveBeenCalled();
  await press("保存图片");
  await press("朋友圈");
  // Refuses the scene for the third share, so the last picture has to go out with the code of
  // "share2".
  scene.mockResolvedValueOnce(refusal);
  await press("保存图片");

  expect(save).toHaveBeenCalledTimes(3);
  expect(record.mock.calls.flat()).toEqual([
    { type: "SHARE", id: "share1", ...card },
    { type: "SHARE_MOMENTS", id: "share2", ...card },
    // If no new QR code can be loaded, the picture keeps the previous one and its share.
    { type: "SHARE", id: "share2", ...card },
  ]);
  // The mock holds the live element, not a snapshot. Even the first call's element therefore shows
  // the code that was drawn last.
  expect(codeIn(save.mock.calls[0]![0])).toBe("share2");
});

// The second save waits for the code of "share2" while `show` asks for a fresh code as well. Both
// have to end up with the same request, or the record would carry a later id.
it("loads only one new code if the cover is opened again meanwhile", async () => {
  await open();
  await press("保存图片");
  let answer = () => {};
  // The promise's function runs at once, so `answer` is already the real one when the test calls
  // it.
  scene.mockReturnValueOnce(new Promise((resolve) => (answer = () => resolve({ success: true, data: "late" }))));
  await press("保存图片");
  await act(async () => cover.current!.show());
  await act(async () => answer());
  expect(record.mock.calls.flat()).toMatchObject([{ id: "share1" }, { id: "share2" }]);
});

it("uses the same share for the mini-program card's page, its picture and the record", async () => {
  await open();
  await press("微信好友");
  // The eighth argument is a function that supplies the code's picture on demand.
  const [text, picture, page, title, , , , drawCode] = send.mock.calls[0]!;
  expect({ text, page, title }).toEqual({
    text: "林晓峰的名片，林晓峰敬上",
    title: "林晓峰的名片，林晓峰敬上",
    page: "pages/advisor/outer/index?scene=share1",
  });
  expect(await drawCode()).toEqual({ data: "data:image/png;base64,share1" });
  // Checked after `drawCode` has run: drawing reuses the code that was loaded on opening, and
  // requests nothing again.
  expect([api.getParentId, scene, api.getWechatWxacode].map((call) => vi.mocked(call).mock.calls.length)).toEqual([1, 1, 1]);
  expect(picture).toMatch(/\/share\/[\w-]+\.png\?x-oss-process=image\/resize,l_960\/format,jpg$/);
  await press("微信好友");
  expect(record.mock.calls.flat()).toEqual(["share1", "share2"].map((id) => ({ type: "SHARE_CHAT", id, ...card })));
});

// Here the QR code is an SVG image and the WeChat code is never requested. The adviser's page is
// nested in the `url` parameter of the link that is sent.
it("sends a link to the adviser's web page if the enterprise has no mini-program", async () => {
  vi.mocked(api.weChatIsHaveSp).mockResolvedValue({ success: true, data: false });
  const link = vi.spyOn(ShareUtil, "share").mockReturnValue();
  const shorten = vi.spyOn(api, "getShortUrl").mockResolvedValue({ success: true, param: "https://tavix.example/s/1" });
  await open();
  // The card is drawn in the preview and again in the copy for the picture, so the queries must
  // accept several matches.
  expect(dom.queryAllByText("长按识别二维码")).not.toEqual([]);
  expect(dom.getAllByAltText<HTMLImageElement>("名片码")[0]!.src).toMatch(/^data:image\/svg/);
  await press("微信好友");
  const page = new URL(new URL(link.mock.calls[0]![2]!).searchParams.get("url")!);
  expect([page.pathname, page.searchParams.get("faId")]).toEqual(["/share/adviser", "fa101"]);
  expect(shorten).toHaveBeenCalledExactlyOnceWith({ longUrl: link.mock.calls[0]![2] });
  expect(api.getWechatWxacode).not.toHaveBeenCalled();
  expect(send).not.toHaveBeenCalled();
  expect(record.mock.calls).toEqual([[{ type: "SHARE_CHAT", id: "share1", ...card }]]);

  env.isPlexa = true;
  await press("微信好友");
  // Set back before the expectation, so that a failure there doesn't leave the flag on for later
  // tests.
  env.isPlexa = false;
  expect(send).toHaveBeenCalledOnce();
});

it("waits for the adviser's current name before it sends the card", async () => {
  await open();
  let arrive = () => {};
  const renamed = { success: true, data: { ...user, name: "林晓枫" } as MyInfo };
  // Queued after the first opening, so it is the reload of the second `show` that hangs. A card
  // sent without waiting would still carry the old name.
  vi.mocked(api.getMyInfo).mockReturnValueOnce(new Promise((resolve) => (arrive = () => resolve(renamed))));
  await act(async () => cover.current!.show());
  await press("微信好友");
  await act(async () => arrive());
  await vi.waitFor(() => expect(send.mock.calls[0]?.[0]).toBe("林晓枫的名片，林晓枫敬上"));
});

it("requests the share's id again after a failure", async () => {
  // The refusal bypasses the counting mock, so the repeated request still gets "share1".
  vi.mocked(api.getParentId).mockResolvedValueOnce(refusal);
  scene.mockResolvedValueOnce({ success: true, data: "of nobody" });
  await open();
  await press("微信好友");
  expect(record.mock.calls).toEqual([[{ type: "SHARE_CHAT", id: "share1", ...card }]]);
});

it("sends the card even if its code can't be created", async () => {
  vi.mocked(api.getWechatWxacode).mockResolvedValue(refusal);
  await open();
  await press("微信好友");
  // Without a fresh code, `#sendCard` starts a share of its own, so the test doesn't fix the
  // number of its id.
  expect(record.mock.calls).toEqual([[{ type: "SHARE_CHAT", id: expect.any(String), ...card }]]);
});

// The failures are functions, because they have to be set up after `beforeEach` has restored the
// defaults, and before opening, which already loads the first code.
it.each<[string, () => void, string]>([
  ["a share id", () => vi.mocked(api.getParentId).mockResolvedValue(refusal), "服务繁忙"],
  ["a scene", () => scene.mockResolvedValue(refusal), "服务繁忙"],
  ["a picture", () => vi.mocked(pictures.captureView).mockRejectedValue(new Error()), "生成图片失败"],
  ["a place for the picture", () => vi.mocked(api.upload).mockResolvedValue(false), "生成图片失败"],
])("sends and records no card without %s", async (_case, refuse, words) => {
  refuse();
  await open();
  await press("微信好友");
  await dom.findByText(words);
  expect([send.mock.calls, record.mock.calls]).toEqual([[], []]);
});

// A missing text is reported to the adviser but doesn't stop the share. The title is then an empty
// string.
it("sends the card without a title if the enterprise's text can't be loaded", async () => {
  await open();
  vi.mocked(api.searchCardShareCopywritingConfig).mockResolvedValue({ success: false });
  await press("微信好友");
  await dom.findByText("查询分享文案失败");
  expect(send.mock.calls[0]![3]).toBe("");
});
