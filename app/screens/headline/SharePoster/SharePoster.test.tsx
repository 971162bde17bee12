/*
 * Checks which QR code is on the screen, which is on the shared picture, and which share gets
 * recorded. The mocks number the shares: the first is `share1` and its short link is `/s/share1`,
 * so a code on a picture can be traced back to its share. The tests then vary the order in which
 * codes, pictures and returns from WeChat arrive, and let some of them fail.
 */
import { act, screen as dom } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { qrCodePicture } from "@/components/Share/qrCodePicture";
import { imageCache } from "@/native/pictures/imageCache";
import { api } from "@/net/api";
import { adviser, renderAsync, press, signIn } from "@tests/support/screens";
import type { HeadlinePosterData } from "./HeadlinePosterData";
import { SharePoster } from "./SharePoster";

const user = { ...adviser, entId: 7 };
const items = [
  { id: 1, title: "央行" },
  { id: 2, title: "消费" },
];
const paper: HeadlinePosterData = { headlineOrigin: { id: 9, title: "早报" }, item: { id: 4, title: "要闻", items }, index: 1 };

const shorten = vi.fn<typeof api.getShortUrl>();
const record = vi.fn<typeof api.momentForward>();
const sharePicture = vi.fn<SharePoster["sharePicture"]>();
const shareSuccess = vi.fn<(by: { userName: string }) => void>();

const open = (data: HeadlinePosterData) => renderAsync(<SharePoster data={data} shareSuccess={shareSuccess} />);
/**
 * Imitates a trip to WeChat: the page is hidden, then visible again, with an event for both. On
 * the return the screen renews its code, which starts the next share.
 */
const comeBack = () =>
  act(async () => {
    for (const isHidden of [true, false]) {
      vi.spyOn(document, "hidden", "get").mockReturnValue(isHidden);
      document.dispatchEvent(new Event("visibilitychange"));
    }
  });

/** Returns the short links in the two QR codes: the first is on the screen, the second on the shared picture. */
const codes = () => dom.queryAllByAltText<HTMLImageElement>("二维码").map(({ src }) => links.find((link) => src === qrCodePicture(link)));
/**
 * A QR picture can't be read back here, so `codes` draws the picture for these links and looks for
 * an equal `src`.
 */
const links = ["/s/share1", "/s/share2", "/s/share3"];

beforeEach(async () => {
  await signIn(user);
  // Declared inside the hook so that numbering starts again at `share1` in every test.
  let shares = 0;
  vi.spyOn(api, "getParentId").mockImplementation(async () => ({ success: true, param: `share${++shares}` }));
  vi.spyOn(api, "getShortUrl").mockImplementation(
    shorten.mockReset().mockImplementation(async ({ longUrl }) => ({ success: true, param: `/s/${/share\d/.exec(longUrl)}` })),
  );
  vi.spyOn(api, "momentForward").mockImplementation(record.mockReset().mockResolvedValue({ success: true }));
  vi.spyOn(SharePoster.prototype, "sharePicture").mockImplementation(sharePicture.mockReset().mockResolvedValue(true));
  shareSuccess.mockReset();
});

it("records the share of the code on the picture, even if a new code loads while the picture is made", async () => {
  await open(paper);
  let finish = (_isHandedOver: boolean) => {};
  // Keeps the picture in the making until `finish` is called, which leaves time for a new code to
  // load.
  sharePicture.mockReturnValueOnce(new Promise((resolve) => void (finish = resolve)));
  await press("微信好友");
  await comeBack();
  // The screen has moved on to the second share, while the copy keeps the code it had when the
  // button was pressed.
  expect(codes()).toEqual(["/s/share2", "/s/share1"]);
  expect(record).not.toHaveBeenCalled();
  await act(async () => finish(true));
  expect(record.mock.calls).toEqual([
    [{ type: "SHARE_CHAT", id: "share1", "respondent.realm": "HEADLINE", "respondent.entityId": 9, title: "早报" }],
  ]);

  // This share takes the code that loaded on the return, so both places now show the same one.
  await press("朋友圈");
  expect(codes()).toEqual(["/s/share2", "/s/share2"]);
  expect(record.mock.lastCall).toMatchObject([{ type: "SHARE_MOMENTS", id: "share2" }]);
});

it("shows the newest code even if an older one arrives after it", async () => {
  let arrive = () => {};
  // Holds back the first short link. The second share gets its link at once, so the first arrives
  // last and must not replace it. One code is found in the end, because nothing was shared and the
  // copy has none.
  shorten.mockReturnValueOnce(new Promise((resolve) => void (arrive = () => resolve({ success: true, param: "/s/share1" }))));
  await open(paper);
  await comeBack();
  await act(async () => arrive());
  expect(codes()).toEqual(["/s/share2"]);
});

it("loads a missing code again before sharing, and doesn't record a share that failed", async () => {
  // The first share gets no link. Pressing the button starts another, which is why `share2`
  // appears below.
  shorten.mockResolvedValueOnce({ success: false, msg: "服务繁忙" });
  await open(paper);
  await dom.findByText("服务繁忙");
  expect(codes()).toEqual([]);
  // A result of `false` ends the share before it's recorded and before `shareSuccess` is called.
  sharePicture.mockResolvedValueOnce(false);
  await press("微信好友");
  expect(codes()).toEqual(["/s/share2", "/s/share2"]);
  expect([record, shareSuccess].map(({ mock }) => mock.calls.length)).toEqual([0, 0]);
});

it("adds a code for the adviser's page to a picture from the moments, and calls shareSuccess", async () => {
  vi.spyOn(imageCache, "prefetch").mockResolvedValue(true);
  vi.spyOn(api, "weChatIsHaveSp").mockResolvedValue({ success: true, data: true });
  const keep = vi.spyOn(api, "authAddString").mockResolvedValue({ success: true, data: "key" });
  vi.spyOn(api, "getWechatWxacode").mockResolvedValue({ success: true, data: "AAAA" });
  await open({ posterType: "FEED_SINGLE_IMAGE", item: { avatar: "/picture.png" }, itemId: 27 });
  // The details are stored as JSON text, so they're parsed before the comparison.
  expect(JSON.parse(keep.mock.lastCall![0].stringUrl)).toMatchObject({ faOutId: "fa101", parentId: "share1", shareRegisterSource: 7 });
  await press("朋友圈");
  expect(record.mock.calls).toMatchObject([
    [{ id: "share1", title: "", "respondent.realm": "CONTENT", "respondent.entityId": 27, "association.realm": "PICTURE" }],
  ]);
  expect(shareSuccess).toHaveBeenCalledExactlyOnceWith({ userName: "林晓峰" });
});

it("shows the day of the paper on the picture", async () => {
  // This date is a Monday. The text can occur twice, on the screen and on the copy, hence
  // `getAllByText`.
  await open({ ...paper, headlineOrigin: { id: 9, title: "早报", timeLastUpdated: "2024-12-23T07:30:00" } });
  expect(dom.getAllByText("12月23日 星期一")).not.toEqual([]);
});
