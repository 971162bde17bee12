/*
 * Drives the rendered WeChat id screen through its field, its button and its messages, while spies
 * stand in for the two platform calls. The screen sends the id of the signed-in user, so signing
 * in comes before the first render. One case follows an id from loading over a refused save to an
 * accepted one, the other covers what loading may do to the field.
 */
import { act, cleanup, fireEvent, screen as dom } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { api } from "@/net/api";
import type { ApiResult } from "@/net/call";
import { renderAsync, press, signIn, spaceOutTaps } from "@tests/support/screens";
import { SetWechat } from "./SetWechat";

const open = () => renderAsync(<SetWechat />);
const field = () => dom.getByLabelText<HTMLTextAreaElement>("微信号");
const write = (value: string) => fireEvent.change(field(), { target: { value } });
const finish = () => press("完成");

beforeEach(async () => {
  spaceOutTaps();
  await signIn();
});

it("saves an id without emojis, and only once", async () => {
  // This code means that no id exists yet, so its message must not reach the adviser.
  vi.spyOn(api, "getWechat").mockResolvedValue({ success: false, code: 410026, msg: "没有微信号" });
  const save = vi.spyOn(api, "setWechat").mockResolvedValueOnce({ success: false }).mockResolvedValue({ success: true });
  await open();
  expect(dom.queryByText("没有微信号")).toBeNull();
  await finish();
  dom.getByText("请填写微信号");
  write("lin😀feng");
  // The count belongs to the cleaned text: without the emoji, "linfeng" has 7 characters.
  dom.getByText("7/100");
  await finish();
  dom.getByText("设置微信号失败");
  expect(field().value).toBe("linfeng");
  await finish();
  dom.getByText("设置微信号成功");
  // After the accepted save this press sends nothing, so the calls stay at two: one refused, one
  // accepted.
  await finish();
  const sent = { wechat: "linfeng", userId: 101 };
  expect(save.mock.calls).toEqual([[sent], [sent]]);
});

it("shows the stored id, but doesn't replace typed text with it", async () => {
  const load = vi.spyOn(api, "getWechat").mockResolvedValueOnce({ success: true, data: { wechat: "lin_2020" } });
  await open();
  expect(field().value).toBe("lin_2020");
  cleanup();

  let answer = (_reply: ApiResult<{ wechat: string }>) => {};
  // Keeps the reply open until text has been typed, which is the order that could overwrite it.
  load.mockReturnValueOnce(new Promise((resolve) => void (answer = resolve)));
  await open();
  write("feng");
  await act(async () => answer({ success: true, data: { wechat: "lin_2020" } }));
  expect(field().value).toBe("feng");
  cleanup();

  load.mockResolvedValueOnce({ success: false });
  await open();
  dom.getByText("获取微信失败");
});
