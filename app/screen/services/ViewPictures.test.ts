/*
 * Checks how a view becomes a picture for the album or WeChat, and which message the adviser gets
 * when a step fails. Drawing and saving are replaced, while the code between them runs. All tests
 * share one host, so its flag and mocks are put back before each.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { savePictures } from "@/native/pictures/savePictures";
import { ShareUtil } from "@/native/sharing/ShareUtil";
import { ViewPictures } from "./ViewPictures";

const draw = vi.fn<(view: HTMLElement) => Promise<string>>();
// Vitest moves this call above the imports. The arrow function reads `draw` only when a picture is
// made, by which time it exists.
vi.mock("html-to-image", () => ({ toPng: (view: HTMLElement) => draw(view) }));
vi.mock("@/native/pictures/savePictures");

const hideLoading = vi.fn<() => void>();
const host = {
  isInFront: true,
  // `finally` also runs after a failure, so `hideLoading` marks the end of the work in either
  // case.
  withLoadingView: <Result>(work: () => Promise<Result>) => work().finally(hideLoading),
  showToast: vi.fn<(text: string) => void>(),
};
const pictures = new ViewPictures(host);

function viewOf(picture: string): HTMLElement {
  const view = document.createElement("div");
  view.innerHTML = `<img src="${picture}">`;
  view.querySelector("img")!.decode = async () => {};
  return view;
}

beforeEach(() => {
  // Has to come before the defaults below, which it would otherwise wipe out.
  vi.resetAllMocks();
  host.isInFront = true;
  draw.mockImplementation(async (view) => `data:image/png,${view.querySelector("img")!.src}`);
  vi.mocked(savePictures).mockResolvedValue(true);
});

it("makes no picture if an image in the view can't be loaded, and loads it again at the next attempt", async () => {
  const fetching = vi.spyOn(globalThis, "fetch").mockRejectedValueOnce(new TypeError("Failed to fetch"));
  const view = viewOf("https://pictures.example/poster.png");
  expect(await pictures.save(view)).toBe(false);
  expect(draw).not.toHaveBeenCalled();
  expect(host.showToast).toHaveBeenLastCalledWith("保存失败");
  expect(hideLoading).toHaveBeenCalledOnce();

  fetching.mockResolvedValue(new Response("poster", { headers: { "Content-Type": "image/png" } }));
  expect(await pictures.save(view)).toBe(true);
  // The view itself now holds the fetched data instead of the address, so the second attempt did
  // load the image.
  expect(view.querySelector("img")!.src).toMatch(/^data:image\/png;base64,/);
  expect(host.showToast).toHaveBeenLastCalledWith("保存成功");
});

it("shows no message if the adviser cancels, and returns false", async () => {
  vi.mocked(savePictures).mockResolvedValue(false);
  expect(await pictures.save(viewOf("data:image/png,x"))).toBe(false);
  expect(host.showToast).not.toHaveBeenCalled();
  // The loading view covers only the drawing, and is gone before the step that the adviser can
  // cancel.
  expect(hideLoading).toHaveBeenCalledBefore(vi.mocked(savePictures));
});

it("sends the picture to the chosen target, and shows an error if there is none", async () => {
  const toFriends = vi.spyOn(ShareUtil, "shareImagesToFriends").mockReturnValue();
  const toMoments = vi.spyOn(ShareUtil, "shareImagesToWechatCircle").mockReturnValue();
  expect(await pictures.share(viewOf("data:image/png,x"), "朋友圈")).toBe(true);
  expect(toMoments.mock.calls).toEqual([["", [expect.objectContaining({ type: "image/png" })]]]);

  draw.mockRejectedValue(new Error());
  expect(await pictures.share(viewOf("data:image/png,x"), "微信好友")).toBe(false);
  expect(toFriends).not.toHaveBeenCalled();
  // `share` catches the failed drawing, so the caller gets false and the adviser a message, not a
  // rejected promise.
  expect(host.showToast).toHaveBeenLastCalledWith("分享失败");
});

it("opens no share sheet over the screen that the adviser has gone on to while the picture was made", async () => {
  const toFriends = vi.spyOn(ShareUtil, "shareImagesToFriends").mockReturnValue();
  draw.mockImplementation(async () => {
    // The flag changes in the middle of `share`, which therefore has to read it after the drawing,
    // not before.
    host.isInFront = false;
    return "data:image/png,x";
  });
  expect(await pictures.share(viewOf("data:image/png,x"), "微信好友")).toBe(false);
  expect(toFriends).not.toHaveBeenCalled();
  await pictures.save(viewOf("data:image/png,x"));
  // `save` doesn't check the flag itself, but hands the host on to `savePictures`.
  expect(vi.mocked(savePictures).mock.lastCall![1]).toMatchObject({ isInFront: false });
});
