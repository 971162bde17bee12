import { act, render, screen as dom } from "@testing-library/react";
import { beforeEach, expect, it, vi, type MockInstance } from "vitest";
import { ShareUtil } from "@/native/sharing/ShareUtil";
import { press } from "@tests/support/screens";
import { Share } from "./Share";
import type { ShareContent, SharePanel, ShareResult } from "./SharePanel";

const product = { title: "稳盈三号", text: "本周五截止预约", url: "https://app.example/product", img: "http://pictures.example/3.png" };

let panel: SharePanel;
let native: MockInstance<typeof ShareUtil.share>;

const show = (content: ShareContent) => act(async () => panel.show(content));
const offered = () => dom.queryAllByRole("button", { hidden: true }).map(({ textContent }) => textContent);
const isOpen = () => document.querySelector("dialog:not([inert])") !== null;
const pick = (name: string) => press(dom.getByRole("button", { name, hidden: true }));

beforeEach(() => {
  native = vi.spyOn(ShareUtil, "share").mockImplementation(() => {});
  render(<Share ref={(handle) => void (panel = handle ?? panel)} />);
});

it.each([
  [undefined, ["微信好友", "朋友圈"]],
  [1, ["微信好友"]],
  [2, ["朋友圈"]],
  [4, []],
])("offers the targets of options %s: %s", async (options, names) => {
  await show({ ...product, options });
  expect(offered()).toEqual(names);
});

it("shares the latest content once", async () => {
  const [older, callback, onPress] = [vi.fn<() => void>(), vi.fn<(platform: number) => void>(), vi.fn<(result: ShareResult) => void>()];
  await show({ title: "早报", callback: older });
  await show({ ...product, callback, onPress });
  await pick("朋友圈");
  expect(isOpen()).toBe(false);
  await pick("微信好友");

  expect(native).toHaveBeenCalledOnce();
  const [text, thumbnail, url, title, platform, done] = native.mock.calls[0]!;
  expect({ text, url, title, platform }).toEqual({ text: product.text, url: product.url, title: product.title, platform: 3 });
  expect(thumbnail).toMatch(/^http:\/\/pictures\.example\/3\.png\?.*h_120,w_120/);
  expect([older.mock.calls, callback.mock.calls]).toEqual([[], [[3]]]);
  done!(0, "分享已取消");
  done!(200, "");
  expect(onPress.mock.calls).toEqual([[{ success: false, message: "分享已取消" }], [{ success: true, message: "" }]]);
});

it("calls `pressItem` instead of sharing if it is set", async () => {
  const [pressItem, callback] = [vi.fn<() => void>(), vi.fn<() => void>()];
  await show({ ...product, pressItem, callback });
  await pick("微信好友");
  expect([pressItem, callback, native].map(({ mock }) => mock.calls.length)).toEqual([1, 0, 0]);
  expect(isOpen()).toBe(false);
});

it("shares without the panel, with a small HTTPS thumbnail", () => {
  Share.share({ ...product, shareType: "QQ" });
  Share.share({ img: "http://localhost/3.png", shareType: "微信好友" });
  Share.share({ title: "名片", shareType: "微信好友" });
  expect(native.mock.calls.map(([, thumbnail, , , platform]) => [thumbnail?.slice(0, 16) ?? null, platform])).toEqual([
    ["https://pictures", 0],
    ["http://localhost", 2],
    [null, 2],
  ]);
});
