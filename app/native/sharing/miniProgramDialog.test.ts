import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { clipboard } from "../clipboard";
import type { MiniProgramContent } from "./miniProgramPicture";
import { UMShareModule } from "./UMShareModule";

const draw = vi.fn<(view: HTMLElement) => Promise<string>>();
vi.mock("html-to-image", () => ({ toPng: (view: HTMLElement) => draw(view) }));

const page = "pages/learn/detail/subject?scene=11_8f1d";
const drawCode = vi.fn<MiniProgramContent["drawCode"]>();
const sheet = vi.fn<(data: ShareData) => Promise<void>>();
const ended = vi.fn<(code: number) => void>();

const dialog = () => document.querySelector("dialog");
const button = (text: string) => Array.from(document.querySelectorAll("button")).find(({ textContent }) => textContent === text);
const picture = () => dialog()?.querySelector<HTMLImageElement>('[alt="分享图片"]');

const open = (thumbnail: string | null = null) =>
  UMShareModule.shareMin("说明", thumbnail, page, "家庭资产配置", 2, "gh_1", ended, drawCode);

beforeEach(() => {
  vi.resetAllMocks();
  vi.spyOn(HTMLImageElement.prototype, "decode").mockResolvedValue();
  vi.spyOn(clipboard, "setString").mockResolvedValue(true);
  draw.mockResolvedValue("data:image/png;base64,AAAA");
  drawCode.mockResolvedValue({ data: "data:image/png;base64,BBBB" });
  vi.stubGlobal("navigator", { share: sheet, canShare: () => true });
});

afterEach(() => button("完成")?.click());

it("shares a picture with the title and the code, and reports success only if it was sent", async () => {
  open();
  expect(button("发送图片")!.disabled).toBe(true);
  await vi.waitFor(() => expect(picture()).toBeTruthy());
  const [face] = draw.mock.calls[0]!;
  expect(face.textContent).toContain("家庭资产配置");
  expect(face.querySelector<HTMLImageElement>('[alt="小程序码"]')!.src).toContain("BBBB");

  sheet.mockRejectedValueOnce(new DOMException("", "AbortError")).mockResolvedValueOnce();
  button("发送图片")!.click();
  await vi.waitFor(() => expect(sheet).toHaveBeenCalledOnce());
  expect(dialog()).not.toBeNull();
  button("发送图片")!.click();
  await vi.waitFor(() => expect(ended.mock.calls).toEqual([[200, ""]]));
  expect(sheet.mock.lastCall![0].files).toMatchObject([{ type: "image/png" }]);
  expect(dialog()).toBeNull();

  vi.stubGlobal("navigator", {});
  open();
  await vi.waitFor(() => expect(picture()).toBeTruthy());
  expect(button("发送图片")).toBeUndefined();
  button("完成")!.click();
  await vi.waitFor(() => expect(ended.mock.lastCall![0]).not.toBe(200));
});

it("makes the picture without a thumbnail that can't be read", async () => {
  vi.stubGlobal("fetch", () => Promise.reject(new TypeError("Failed to fetch")));
  open("https://elsewhere.example/1.png");
  await vi.waitFor(() => expect(picture()).toBeTruthy());
});

it("shows why there is no code and makes the picture at the next attempt, while the path can always be copied", async () => {
  drawCode.mockResolvedValueOnce({ msg: "服务繁忙" });
  vi.stubGlobal("fetch", async () => new Response("picture"));
  open("https://oss.example/1.png");
  dialog()!.querySelector(".thumbnail")!.dispatchEvent(new Event("error"));
  await vi.waitFor(() => expect(dialog()!.textContent).toContain("服务繁忙"));
  button("复制小程序路径")!.click();
  expect(clipboard.setString).toHaveBeenCalledWith(page);
  expect(picture()).toBeNull();
  button("点击重试")!.click();
  await vi.waitFor(() => expect(picture()).toBeTruthy());
  expect(draw.mock.lastCall![0].querySelector(".thumbnail")).not.toBeNull();
});
