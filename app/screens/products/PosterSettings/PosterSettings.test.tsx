import { act, cleanup, screen as dom } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { api } from "@/net/api";
import type { MyInfo } from "@/net/calls/adviser";
import { renderAsync, press } from "@tests/support/screens";
import { PosterSettings } from "./PosterSettings";

const product = { uri: "/poster.png", no: "NP50001", templateId: 611, productName: "启航私募基金" };
const load = vi.fn<typeof api.getMyInfo>();
const save = vi.fn<typeof api.passportUpdatePosterSet>();
const refereshSetting = vi.fn<(posterSet: number) => void>();

const open = () => renderAsync(<PosterSettings {...product} refereshSetting={refereshSetting} />);
const enabledOptions = () => dom.queryAllByRole("switch", { checked: true }).map((one) => one.getAttribute("aria-label"));

beforeEach(() => {
  vi.spyOn(api, "getMyInfo").mockImplementation(load.mockReset().mockResolvedValue({ success: true, data: { posterSet: 1 } as MyInfo }));
  vi.spyOn(api, "passportUpdatePosterSet").mockImplementation(save.mockReset().mockResolvedValue({ success: true }));
  refereshSetting.mockReset();
});

it("moves a switch after its save, and saves several one after another", async () => {
  await open();
  let answer = (_success: boolean) => {};
  const unsaved = "surely";
  save.mockImplementation(() => new Promise((resolve) => void (answer = (success) => resolve({ success, msg: "服务繁忙", unsaved }))));
  for (const name of ["产品详情码", "顾问名片码", "顾问名片码"]) await press(name, "switch");
  expect(save.mock.calls).toEqual([[3]]);
  expect(enabledOptions()).toEqual(["个人信息"]);
  await act(async () => answer(false));
  await dom.findByText("服务繁忙");
  expect(enabledOptions()).toEqual(["个人信息"]);

  await act(async () => answer(true));
  expect(enabledOptions()).toEqual(["个人信息", "顾问名片码"]);
  expect(refereshSetting).toHaveBeenLastCalledWith(5);
  expect(save.mock.calls).toEqual([[3], [5]]);
});

it("updates the poster even if the screen closes before the reply", async () => {
  await open();
  let answer = () => {};
  save.mockReturnValue(new Promise((resolve) => void (answer = () => resolve({ success: true }))));
  await press("产品详情码", "switch");
  cleanup();
  await act(async () => answer());
  expect(refereshSetting).toHaveBeenLastCalledWith(3);
});

it("shows no switches until the stored options have loaded", async () => {
  load.mockResolvedValueOnce({ success: false, msg: "网络异常" });
  await open();
  dom.getByText("网络异常");
  expect(dom.queryByRole("switch")).toBeNull();
  await press(/点击重试/);
  expect(enabledOptions()).toEqual(["个人信息"]);
});
