/*
 * Checks the picture, the identifier and the messages of the captcha for successful and failed
 * replies. The component loads on mounting, so the first reply must be set before `render`, and
 * later ones before the tap or `refresh` that asks for them.
 */
import { act, fireEvent, render, screen } from "@testing-library/react";
import { createRef } from "react";
import { expect, it, vi } from "vitest";
import { api } from "@/net/api";
import type { ApiResult } from "@/net/call";
import { press } from "@tests/support/screens";
import { CaptchaImage, type CaptchaImageHandle } from "./CaptchaImage";

/**
 * Undefined as long as no picture has loaded.
 */
const picture = () => document.querySelector("img")?.src;
const image = createRef<CaptchaImageHandle>();
/**
 * The asynchronous `act` lets the reply arrive, so the result can be checked straight afterwards.
 */
const refresh = () => act(async () => image.current!.refresh());

it("loads once at first and once for two quick requests, and reports each new identifier", async () => {
  const ask = vi.spyOn(api, "captchaByUuid").mockResolvedValueOnce({ success: true, data: { uuid: "a", captcha: "AAAA" } });
  const onLoadEnd = vi.fn<(uuid?: string) => void>();
  render(<CaptchaImage ref={image} onLoadEnd={onLoadEnd} />);
  expect(picture()).toBeUndefined();
  // Does nothing itself, but gives the first reply time to be drawn.
  await act(async () => {});
  expect(picture()).toBe("data:image/png;base64,AAAA");

  ask.mockResolvedValueOnce({ success: true, data: { uuid: "b", captcha: "BBBB" } });
  // Whichever request comes first sets `isLoading`, and the other returns at once. With the load
  // on mounting, that makes two calls.
  await act(async () => {
    fireEvent.click(screen.getByRole("button"));
    image.current!.refresh();
  });
  expect([picture(), image.current!.getUUID()]).toEqual(["data:image/png;base64,BBBB", "b"]);
  expect(onLoadEnd.mock.calls).toEqual([["a"], ["b"]]);
  expect(ask).toHaveBeenCalledTimes(2);
});

it("keeps the picture if loading another one fails, and reads the field names of other calls", async () => {
  const ask = vi.fn<() => Promise<ApiResult<{ key: string; image: string }>>>().mockResolvedValue({ success: false, msg: "请求过于频繁" });
  // Answers the load on mounting. `refresh` then gets the refusal, which is the default reply.
  ask.mockResolvedValueOnce({ success: true, data: { key: "k", image: "KKKK" } });
  render(<CaptchaImage ref={image} api={ask} />);
  await act(async () => {});
  await refresh();
  expect(screen.getByRole("alertdialog", { name: "请求过于频繁" })).toBeTruthy();
  // A failed reply leaves both values alone, so the identifier still belongs to the visible
  // picture.
  expect([picture(), image.current!.getUUID()]).toEqual(["data:image/png;base64,KKKK", "k"]);
  fireEvent.click(screen.getByText("确定"));
});

it("explains a network error, and offers a retry", async () => {
  // The first reply has the browser's own error text, which the card must replace with a readable
  // message.
  vi.spyOn(api, "captchaByUuid")
    .mockResolvedValueOnce({ success: false, msg: "Failed to fetch" })
    .mockResolvedValueOnce({ success: true, data: { uuid: "a", captcha: "AAAA" } });
  render(<CaptchaImage ref={image} />);
  await act(async () => {});
  expect(screen.getByRole("alertdialog", { name: "网络连接失败，请检查网络后重试" })).toBeTruthy();
  fireEvent.click(screen.getByText("确定"));
  // This label needs a failure without any earlier picture; otherwise the old picture would
  // remain.
  await press(screen.getByText("点击重试"));
  expect(picture()).toBe("data:image/png;base64,AAAA");
  expect(screen.queryByText("点击重试")).toBeNull();
});
