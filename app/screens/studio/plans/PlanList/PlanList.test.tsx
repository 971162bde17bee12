import { screen as dom } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { screenName } from "@/common";
import { api } from "@/net/api";
import { adviser, renderAsync, press, signIn } from "@tests/support/screens";
import { PlanList } from "./PlanList";

const row = { id: 7, outId: "zc7", name: "稳健成长", riskName: "稳健型", totalAmount: 50 };
const reply = { success: true, data: [row] };

const spies = () => ({
  push: vi.spyOn(PlanList.prototype, "pushModal").mockReturnValue(),
  own: vi.spyOn(api, "getAssetsList").mockResolvedValue(reply),
  customers: vi.spyOn(api, "getReservationAssets").mockResolvedValue(reply),
});
let calls: ReturnType<typeof spies>;

beforeEach(async () => {
  calls = spies();
  await signIn();
});

const requestedAuthors = () => calls.own.mock.calls.map(([{ value }]) => value);
const opened = { user: adviser, token: "t", value: 7, outId: "zc7" };

it("lists the enterprise's plans and the adviser's own", async () => {
  await renderAsync(<PlanList api={api.getAssetsList} />);
  await dom.findByText("稳健型");
  expect(dom.queryByRole("button", { name: "添加资产配置方案" })).toBeNull();
  await press(/^稳健成长/);

  await press("我的资产配置");
  await dom.findByText("资产配置金额50万元");
  dom.getByRole("button", { name: "添加资产配置方案" });
  await press(/^稳健成长/);
  expect(requestedAuthors()).toEqual([-1, 101]);

  expect(calls.push.mock.calls).toEqual([
    [screenName.STRATEGY_DETAIL, { ...opened, api: api.getAssetsDetail, my: false, title: "基础资产配置详情" }],
    [screenName.STRATEGY_DETAIL, { ...opened, api: api.getAssetsDetail, my: true, title: "我的资产配置详情" }],
  ]);
});

it("lists the plans that were sent to a customer, with their amounts and without tabs", async () => {
  await renderAsync(<PlanList api={api.getReservationAssets} value={500001} hideMiniBar />);
  await dom.findByText("资产配置金额50万元");
  expect(dom.queryByText("我的资产配置")).toBeNull();
  expect(calls.customers.mock.calls).toEqual([[expect.objectContaining({ value: 500001, pageNo: 1 })]]);
  await press(/^稳健成长/);
  const props = { ...opened, api: api.getReservationAssetsDetail, my: false, title: "基础资产配置详情" };
  expect(calls.push.mock.calls).toEqual([[screenName.STRATEGY_DETAIL, props]]);
});
