/*
 * Checks what the card shows while spies answer its API calls. Each test starts with a token and
 * successful replies; a test that needs another reply sets it before `show`, because the card
 * loads as soon as it mounts.
 */
import { cleanup, fireEvent, screen as dom } from "@testing-library/react";
import type { ComponentProps } from "react";
import { beforeEach, expect, it, vi, type MockInstance } from "vitest";
import { api } from "@/net/api";
import type { MyInfo } from "@/net/calls/adviser";
import { userStorage } from "@/storage/userStorage";
import { renderAsync } from "@tests/support/screens";
import { BusinessCard } from "./BusinessCard";

const adviser: MyInfo = {
  token: "t1",
  id: 101,
  entId: 11,
  outId: "fa101",
  name1: "a2V5",
  name: "林晓峰",
  mobile: "13800138000",
  status: 1,
  identifiedAuth: 1,
  enterpirseName: "天维财富",
};

let getMyInfo: MockInstance<typeof api.getMyInfo>;
let qrCodePic: MockInstance<typeof api.qrCodePic>;

const show = (props: ComponentProps<typeof BusinessCard>) => renderAsync(<BusinessCard {...props} />);
/**
 * Undefined if the card shows no QR code.
 */
const code = () => dom.queryByAltText("我的二维码")?.getAttribute("src");

beforeEach(() => {
  vi.spyOn(userStorage, "getUserToken").mockResolvedValue("t1");
  getMyInfo = vi.spyOn(api, "getMyInfo").mockResolvedValue({ success: true, data: adviser });
  qrCodePic = vi.spyOn(api, "qrCodePic").mockResolvedValue({ success: true, data: "UE5H" });
});

it("loads the adviser's record, and the QR code only for sharing", async () => {
  await show({});
  expect(getMyInfo).toHaveBeenCalledExactlyOnceWith({ token: "t1" });
  // The three placeholders stand for WeChat, email and address, which this record lacks.
  expect(document.body.textContent).toBe("林晓峰天维财富13800138000暂未填写暂未填写暂未填写");
  expect([code(), qrCodePic.mock.calls]).toEqual([undefined, []]);
  // Removes the first card, which would otherwise stay in the document beside the second.
  cleanup();
  await show({ source: "share" });
  expect(code()).toBe("data:image/png;base64,UE5H");
});

it("hides the enterprise of an independent adviser, and accepts a record that is passed later", async () => {
  const { rerender } = await show({});
  // The passed record takes precedence over the loaded one. It still contains an enterprise name,
  // so only `independent` can hide it.
  rerender(<BusinessCard user={{ ...adviser, name: "周雅琴", independent: 1 }} />);
  expect(document.body.textContent).toMatch(/^周雅琴13800138000/);
});

it("shows why the card couldn't be loaded", async () => {
  // The adviser's record loads, and only the QR code fails.
  qrCodePic.mockResolvedValue({ success: false, msg: "二维码生成失败" });
  const { container } = await show({ source: "share" });
  expect(dom.getByRole("alertdialog", { name: "二维码生成失败" })).toBeTruthy();
  // The dialog is outside the container, so this text belongs to the card alone.
  expect(container.textContent).toBe("");
  fireEvent.click(dom.getByText("确定"));
});
