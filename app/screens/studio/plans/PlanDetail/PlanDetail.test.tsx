import { act, screen as dom } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { screenName } from "@/common";
import { ShareUtil } from "@/native/sharing/ShareUtil";
import { api } from "@/net/api";
import { invalidate } from "@/net/liveData";
import type { AssetsPlan } from "@/net/records/AssetsPlan";
import { adviser, renderAsync, fakeNavigator, mockCall, press, signIn, spaceOutTaps } from "@tests/support/screens";
import { PlanDetail, type PlanDetailParams } from "./PlanDetail";

const products = [{ id: 1, productId: 20001, productName: "稳盈一号", amount: 200, currencyStr: "万元", newTemplate: 1 }];
const plan: AssetsPlan = {
  id: 7,
  outId: "zc7",
  name: "稳健成长",
  introduction: "固定收益打底",
  riskName: "稳健型,平衡型",
  categoryList: [
    { id: 1, categoryId: 5001, categoryName: "固定收益", ratio: 60, productList: products },
    { id: 2, categoryId: -1, categoryName: "备用金", ratio: "40.00" },
  ],
};

const pop = vi.fn<() => void>();
const load = vi.fn<typeof api.getAssetsDetail>();

beforeEach(async () => {
  pop.mockClear();
  mockCall("getAssetsDetail", load.mockReset().mockResolvedValue({ success: true, data: plan }));
  await signIn();
  spaceOutTaps();
});

async function open(params: Partial<PlanDetailParams> = {}) {
  const navigator = fakeNavigator({ pop });
  await renderAsync(<PlanDetail value={7} api={api.getAssetsDetail} navigator={navigator} showType="push-pop" {...params} />);
}
const button = (name: string | RegExp) => dom.queryByRole("button", { name });
const actions = () => ["发送我的客户", "分享", "删除", "编辑方案"].filter((name) => button(name));

it.each<[string, Partial<PlanDetailParams>, Partial<AssetsPlan>, actions: string[], row: string]>([
  ["one of the adviser's plans", { my: true }, {}, ["发送我的客户", "分享", "删除", "编辑方案"], "稳盈一号200万元"],
  ["a base plan", {}, { shareCfg: 1 }, ["发送我的客户", "分享"], "稳盈一号"],
  ["a base plan that may not be shared", {}, { shareCfg: 0 }, ["发送我的客户"], "稳盈一号"],
])("shows the actions for %s", async (_name, params, changes, offered, row) => {
  load.mockResolvedValue({ success: true, data: { ...plan, ...changes } });
  await open(params);
  expect(dom.getAllByRole("tab").map(({ textContent }) => textContent)).toEqual(["固定收益60%", "备用金40.00%"]);
  expect(dom.getByRole("img", { name: "固定收益60%，备用金40%" })).toBeTruthy();
  expect(dom.getByText("稳健型").parentElement!.parentElement!.textContent).toBe("稳健型平衡型");
  expect(actions()).toEqual(offered);
  expect(button(/^稳盈一号/)!.textContent).toBe(row);
});

it("shows a customer's plan without any actions", async () => {
  vi.spyOn(api, "getReservationAssetsDetail").mockResolvedValue({ success: true, data: plan });
  await open({ api: api.getReservationAssetsDetail });
  dom.getByText("稳盈一号");
  expect(button(/^稳盈一号/)).toBeNull();
  expect(dom.queryByText("200")).toBeNull();
  expect(actions()).toEqual([]);
});

it("opens a product that the adviser may see", async () => {
  const openTarget = vi.spyOn(PlanDetail.prototype, "openTarget").mockReturnValue();
  const check = vi.spyOn(api, "checkAssetsPrd").mockResolvedValueOnce({ success: false }).mockResolvedValue({ success: true });
  await open();
  await press(/^稳盈一号/);
  dom.getByText("没有相关权限");
  expect(openTarget).not.toHaveBeenCalled();
  await press(/^稳盈一号/);
  expect(check.mock.calls).toEqual([[{ value: 20001 }], [{ value: 20001 }]]);
  const product = expect.objectContaining({
    product: { id: 20001, name: "稳盈一号" },
    newTemplate: 1,
    context: { user: adviser, token: "t" },
  });
  expect(openTarget.mock.calls).toEqual([[{ screen: screenName.SERVICE_DETAIL, props: product }]]);
});

it("shares a base plan through the permitted channel, and records the share even if WeChat reports an error", async () => {
  load.mockResolvedValue({ success: true, data: { ...plan, shareCfg: 1, shareConfigValue: 2 } });
  vi.spyOn(api, "getParentId").mockResolvedValue({ success: true, param: "sh1" });
  const record = vi.spyOn(api, "momentForward").mockResolvedValue({ success: true });
  const share = vi.spyOn(ShareUtil, "share").mockImplementation((...[, , , , , done]) => done?.(500, "已取消"));
  await open({ outId: "zc7" });
  await press("分享");
  expect(button("微信好友")).toBeNull();
  await press("朋友圈");
  expect(share.mock.calls[0]).toEqual(expect.arrayContaining(["固定收益打底", expect.stringContaining("value=zc7"), "稳健成长"]));
  const respondent = { "respondent.realm": "ASSET", "respondent.entityId": 7 };
  expect(record.mock.calls).toEqual([[{ type: "SHARE_MOMENTS", id: "sh1", title: "稳健成长", ...respondent }]]);
});

it("stays open after a failed deletion, and closes after a successful one", async () => {
  const remove = vi.spyOn(api, "deleteAssetsDetail").mockResolvedValueOnce({ success: false }).mockResolvedValue({ success: true });
  await open({ my: true });
  const confirm = async () => {
    await press("删除");
    dom.getByText("确定删除该资产配置方案吗？删除后不可恢复");
    await press(dom.getByText("确定"));
  };
  await confirm();
  dom.getByText("删除失败");
  expect(pop).not.toHaveBeenCalled();
  await confirm();
  expect(remove).toHaveBeenCalledTimes(2);
  expect(pop).toHaveBeenCalledOnce();
});

it("loads again after a failure, and opens the editor only with current data", async () => {
  const showModal = vi.spyOn(PlanDetail.prototype, "showModal").mockReturnValue();
  load.mockResolvedValueOnce({ success: false });
  await open({ my: true });
  dom.getByText("请刷新重试");
  await press(/点击重试$/);
  dom.getByText("稳健成长");

  const refusal = { success: false, code: 1, msg: "服务繁忙" };
  load.mockResolvedValueOnce(refusal).mockResolvedValueOnce(refusal);
  await act(async () => invalidate("getAssetsDetail"));
  expect(dom.queryByText("服务繁忙")).toBeNull();
  await press("编辑方案");
  dom.getByText("服务繁忙");
  dom.getByText("稳健成长");
  expect(showModal).not.toHaveBeenCalled();

  const changed = { ...plan, name: "稳中求进", riskName: "", categoryList: [] };
  load.mockResolvedValueOnce({ success: true, data: changed });
  await press("编辑方案");
  expect(showModal.mock.calls).toEqual([[screenName.STRATEGY_EDIT, { data: changed, user: adviser }]]);
  dom.getByText("稳中求进");
  expect([dom.queryAllByRole("tab"), dom.queryByText("稳健型")]).toEqual([[], null]);
});
