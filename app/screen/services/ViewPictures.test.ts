import { beforeEach, expect, it, vi } from "vitest";
import { localFiles } from "@/native/files/localFiles";
import { permissions } from "@/native/permissions";
import { ShareUtil } from "@/native/sharing/ShareUtil";
import { ViewPictures } from "./ViewPictures";

const draw = vi.fn<(view: HTMLElement) => Promise<string>>();
vi.mock("html-to-image", () => ({ toPng: (view: HTMLElement) => draw(view) }));

const host = { showLoading: vi.fn<() => void>(), hideLoading: vi.fn<() => void>(), showToast: vi.fn<(text: string) => void>() };
const pictures = new ViewPictures(host);

function viewOf(picture: string): HTMLElement {
  const view = document.createElement("div");
  view.innerHTML = `<img src="${picture}">`;
  view.querySelector("img")!.decode = async () => {};
  return view;
}

beforeEach(() => {
  vi.resetAllMocks();
  draw.mockImplementation(async (view) => `data:image/png,${view.querySelector("img")!.src}`);
  vi.spyOn(permissions, "mayWriteStorage").mockResolvedValue(true);
  vi.spyOn(localFiles, "read").mockImplementation(async (address) => new Blob([address]));
  vi.spyOn(localFiles, "write").mockImplementation(async (path) => `file://${path}`);
});

it("makes no picture when one within the view can't be read, and tries again when asked again", async () => {
  const fetching = vi.spyOn(globalThis, "fetch").mockRejectedValueOnce(new TypeError("Failed to fetch"));
  const view = viewOf("https://pictures.example/poster.png");
  expect(await pictures.save(view)).toBe(false);
  expect(draw).not.toHaveBeenCalled();
  expect(host.showToast).toHaveBeenLastCalledWith("保存失败");
  expect(host.hideLoading).toHaveBeenCalledOnce();

  fetching.mockResolvedValue(new Response("poster", { headers: { "Content-Type": "image/png" } }));
  expect(await pictures.save(view)).toBe(true);
  expect(view.querySelector("img")!.src).toMatch(/^data:image\/png;base64,/);
  expect(host.showToast).toHaveBeenLastCalledWith("保存成功");
});

it("hands the picture to the chosen target, and nothing where there is none", async () => {
  const toFriends = vi.spyOn(ShareUtil, "shareImagesToFriends").mockReturnValue();
  const toMoments = vi.spyOn(ShareUtil, "shareImagesToWechatCircle").mockReturnValue();
  expect(await pictures.share(viewOf("data:image/png,x"), "朋友圈")).toBe(true);
  expect(toMoments.mock.calls).toEqual([["", [expect.stringMatching(/^file:.*\.png$/)]]]);

  vi.mocked(localFiles.write).mockRejectedValue(new Error("手机存储不可用"));
  expect(await pictures.share(viewOf("data:image/png,x"), "微信好友")).toBe(false);
  expect(toFriends).not.toHaveBeenCalled();
  expect(host.showToast).toHaveBeenLastCalledWith("分享失败");
});
