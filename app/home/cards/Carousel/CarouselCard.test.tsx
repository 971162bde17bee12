import { act, cleanup, fireEvent, render, screen } from "@testing-library/react";
import { createRef } from "react";
import { beforeEach, expect, it, vi } from "vitest";
import type { CardAction } from "@/cards/subscription/CardAction";
import { api, screenName } from "@/common";
import type { BannerRecord } from "@/net/calls/configuration";
import { adviser } from "@tests/support/screens";
import { cardConfig } from "../../engine/CardConfig";
import type { CardHandle } from "../../engine/CardFactory";
import { cardPage } from "../../engine/CardPage";
import { CarouselCard } from "./CarouselCard";

const dispatch = vi.fn<(action: CardAction) => Promise<[]>>(async () => []);
const page = cardPage({ user: adviser, token: "t" }, { dispatch }, "");
const sent = (type: CardAction["type"]) => dispatch.mock.calls.flatMap(([action]) => (action.type === type ? [action] : []));

const product = (name: string, details: object) => ({
  picUrl: `https://p.example/${name}`,
  inputType: 1,
  category: 1,
  objId: name,
  objName: name,
  objParams: JSON.stringify(details),
});
const banners = [product("稳盈", {}), null, { picUrl: "" }, product("启航", { firstProperty: 4 })] as BannerRecord[];

async function draw(params: BannerRecord[], config: object = {}) {
  vi.spyOn(api, "getBanner").mockResolvedValueOnce({ success: true, data: { params } });
  const Carousel = CarouselCard(cardConfig({ name: "Carousel", config: { type: 3, ...config } }), page);
  const ref = createRef<CardHandle>();
  render(<Carousel ref={ref} />);
  await screen.findAllByRole("button");
  return ref.current!;
}
const names = () => screen.getAllByRole("button").map((button) => button.getAttribute("aria-label"));
const press = (name: string) => fireEvent.click(screen.getByRole("button", { name }));

beforeEach(() => void dispatch.mockClear());

it("shows the banners that have a picture, and keeps them after a failed reload or a reply without data", async () => {
  const { refresh } = await draw(banners);
  expect(names()).toEqual(["稳盈", "启航"]);
  for (const reply of [{ success: false, msg: "服务繁忙" }, { success: true }]) {
    vi.spyOn(api, "getBanner").mockResolvedValueOnce(reply);
    await act(() => refresh());
    expect(names()).toEqual(["稳盈", "启航"]);
  }
  expect(sent("SHOW_TOAST")).toEqual([]);
  cleanup();
  await draw(banners, { isAdShow: true });
  expect(names()).toEqual(["稳盈"]);
});

it("opens a product only once, and only if it is available", async () => {
  await draw(banners);
  const loadProduct = vi.spyOn(api, "getProductPage").mockResolvedValue({ success: true });
  press("稳盈");
  press("启航");
  await vi.waitFor(() => expect(sent("HIDE_LOADING")).toHaveLength(1));
  expect(sent("PUSH_MODAL")).toMatchObject([{ data: { screen: screenName.SERVICE_DETAIL } }]);

  loadProduct.mockResolvedValue({ success: false, code: 100006, msg: "x" });
  cleanup();
  await draw(banners);
  press("稳盈");
  await vi.waitFor(() => expect(sent("SHOW_TOAST")).toMatchObject([{ data: { msg: "产品已下架" } }]));
  expect(sent("PUSH_MODAL")).toHaveLength(1);
});

it.each([
  ["产品不可见", false, { success: true, data: { releaseStatus: 1 } }],
  ["服务繁忙", true, { success: false, msg: "服务繁忙" }],
  ["获取产品信息失败", true, { success: true }],
  ["产品已下架", true, { success: true, data: { releaseStatus: 2 } }],
])("shows %s for a product with a layout of its own", async (msg, isVisible, detail) => {
  vi.spyOn(api, "getProductVisibleStatus").mockResolvedValue({ success: true, data: isVisible });
  vi.spyOn(api, "getAppProductDetailTogether").mockResolvedValue(detail);
  await draw(banners);
  press("启航");
  await vi.waitFor(() => expect(sent("SHOW_TOAST")).toMatchObject([{ data: { msg } }]));
  expect(sent("PUSH_MODAL")).toEqual([]);
});
