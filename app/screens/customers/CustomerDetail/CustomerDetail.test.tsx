import { act, screen as dom, within } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { env, global, screenName } from "@/common";
import { api } from "@/net/api";
import { invalidate } from "@/net/liveData";
import type { Customer } from "@/net/records/Customer";
import { renderAsync, mockCall, press, spaceOutTaps } from "@tests/support/screens";
import { CustomerDetail } from "./CustomerDetail";

const customer: Customer = { id: 1001, investorId: 500001, name: "王建国", mobile: "13800201001" };
const busy = { success: false, code: 1, msg: "服务繁忙" };
const talk = { id: 80001, customerId: 1001, communicationContent: "电话沟通季度持仓", source: 1 };

const info = vi.fn<typeof api.getCustomerInfo>();
const talks = vi.fn<typeof api.getComRecord>();

beforeEach(() => {
  spaceOutTaps();
  global.appSystemVersion = 1;
  env.kro = { ...env.kro, insApi: "https://ins.example" };
  mockCall("getCustomerInfo", info.mockReset());
  mockCall("getComRecord", talks.mockReset());
  vi.spyOn(api, "getReservationSummary").mockResolvedValue({ success: true, data: { kroReservationNum: 3, kroSignAmount: "1200万元" } });
  vi.spyOn(api, "signupRecordMyCount").mockResolvedValue({ success: true, data: 2 });
  vi.spyOn(api, "getMarketClueList").mockResolvedValue({ success: true, param: { content: [] } });
});

async function open(known: Partial<Customer> = {}) {
  info.mockResolvedValue({ success: true, data: { ...customer, ...known } });
  await renderAsync(<CustomerDetail investor={{ id: "1001" }} token="t" />);
}

const turnTo = (name: string) => press(name, "tab");
const tabs = () => dom.getAllByRole("tab").map(({ textContent }) => textContent);
/** Presses a button on the page, and then "确定" in the alert. */
async function confirm(name: string) {
  await press(name);
  await press(within(dom.getByRole("alertdialog")).getByText("确定"));
}

it("shows only tabs and buttons for data that the customer has", async () => {
  await open({ mobile: "", riskName: "未测评" });
  expect(tabs()).toEqual(["客户详情", "沟通记录", "相关信息"]);
  const isPressable = (row: string) => dom.queryByRole("button", { name: new RegExp(`^${row}`) }) !== null;
  expect(["评测结果", "银行卡", "附件", "资产配置方案", "关联营销线索", "删除"].filter(isPressable)).toEqual(["附件"]);
  expect(dom.getByRole<HTMLButtonElement>("button", { name: "暂无手机号码" }).disabled).toBe(true);

  info.mockResolvedValue({ success: true, data: { ...customer, clueNum: 3, showBankCard: 1, bankCardNum: 2 } });
  await act(async () => invalidate("getCustomerInfo"));
  expect(tabs()).toEqual(["客户详情", "沟通记录", "浏览记录", "相关信息"]);
  dom.getByRole("button", { name: /^银行卡\s*2/ });
  dom.getByRole("button", { name: /^关联营销线索\s*3/ });
});

it("offers no policies if the enterprise has no insurances", async () => {
  env.kro = { ...env.kro, insApi: "" };
  await open();
  expect(dom.getAllByRole("button", { name: /服务/ }).map(({ textContent }) => textContent)).toEqual([
    "投资服务3笔签约金额 1200万元",
    "事务服务-笔成交金额: -",
  ]);
});

it("shows that the talks are loading", async () => {
  await open();
  talks.mockReturnValue(new Promise(() => {}));
  await turnTo("沟通记录");
  expect(dom.queryByLabelText("加载中")).not.toBeNull();
});

it("opens the screens with everything that belongs to the customer", async () => {
  const opened = vi.fn<(screen: string, params: object) => void>();
  vi.spyOn(CustomerDetail.prototype, "pushModal").mockImplementation(opened);
  vi.spyOn(CustomerDetail.prototype, "showModal").mockImplementation(opened);
  const known = { riskName: "平衡型", showBankCard: true, assetsNum: 1, clueNum: 1 };
  await open(known);
  const buttons = [
    "编辑客户",
    /^投资服务/,
    /^保险服务/,
    /^事务服务/,
    /^评测结果/,
    /^银行卡/,
    /^附件/,
    /^活动报名/,
    /^资产配置/,
    /^关联/,
    "添加沟通",
  ];
  for (const button of buttons) await press(button);
  const record = { ...customer, ...known };
  expect(opened.mock.calls).toEqual([
    [screenName.INVESTOR_EDIT, { investor: record }],
    [screenName.INVESTOR_INVEST_LIST, { investor: record }],
    [screenName.INVESTOR_INSURANCE_LIST, { adviserId: 1001 }],
    [screenName.INVESTOR_BUSINESS_LIST, { customerId: 1001 }],
    [screenName.INVESTOR_EVALUATION, { customerId: 500001 }],
    [screenName.INVESTOR_BANK_LIST, { param: { value: 1001, name: "王建国" } }],
    [screenName.INVESTOR_ATTACHMENT_CATEGORY_LIST, { id: 1001 }],
    [screenName.INVESTOR_ACTIVITY_LIST, { investorId: 500001, customerId: 1001 }],
    [screenName.STRATEGY_LIST, { hideMiniBar: true, api: api.getReservationAssets, value: 500001 }],
    [screenName.LEADS_INVESTOR_LIST, { param: { value: 1001 }, user: undefined, token: "t" }],
    [screenName.TRACKING_ADD, { customerId: 1001, customerName: "王建国" }],
  ]);
});

it("loads the talks when their tab opens, and again only if that has failed", async () => {
  await open();
  expect(talks).not.toHaveBeenCalled();
  talks.mockResolvedValue(busy);
  await turnTo("沟通记录");
  dom.getByText("点击重试");
  expect(dom.queryByText("暂无沟通记录")).toBeNull();
  await turnTo("客户详情");
  talks.mockResolvedValue({ success: true, data: [talk, { ...talk, id: 80002, communicationContent: "客服来电", source: 2 }] });
  await turnTo("沟通记录");
  dom.getByText("客服来电");
  expect(dom.getAllByRole("button", { name: "删除" })).toHaveLength(1);
  await turnTo("客户详情");
  await turnTo("沟通记录");
  expect(talks).toHaveBeenCalledTimes(2);
});

it("removes a deleted talk, even if the others can't be reloaded", async () => {
  await open();
  talks.mockResolvedValue({ success: true, data: [talk] });
  await turnTo("沟通记录");
  const remove = vi.spyOn(api, "deleteComRecord").mockResolvedValue({ success: false });
  await confirm("删除");
  await dom.findByText("删除失败");
  dom.getByText(talk.communicationContent);

  remove.mockResolvedValue({ success: true });
  talks.mockResolvedValue(busy);
  await confirm("删除");
  expect(remove).toHaveBeenLastCalledWith({ value: talk.id });
  dom.getByText("暂无沟通记录");
});

it("deletes the customer once, and shows a message", async () => {
  const back = vi.spyOn(CustomerDetail.prototype, "back").mockReturnValue();
  const remove = vi.spyOn(api, "deleteConsumer").mockResolvedValue(busy);
  await open({ canDelete: 1 });
  await confirm("删除");
  await dom.findByText("删除失败");
  expect(back).not.toHaveBeenCalled();

  remove.mockResolvedValue({ success: true });
  await confirm("删除");
  await press("删除");
  expect(dom.queryByRole("alertdialog")).toBeNull();
  expect(remove).toHaveBeenCalledTimes(2);
  expect(back).toHaveBeenCalledOnce();
  dom.getByText("删除成功");
});

it("offers a retry for each part that failed to load", async () => {
  vi.spyOn(api, "getReservationSummary").mockResolvedValueOnce(busy);
  info.mockResolvedValueOnce(busy);
  await renderAsync(<CustomerDetail investor={{ id: 1001 }} />);
  dom.getByRole("button", { name: "返回" });
  expect(dom.getByRole<HTMLButtonElement>("button", { name: "编辑客户" }).disabled).toBe(true);
  info.mockResolvedValue({ success: true, data: customer });
  await press(/点击重试/);
  dom.getByRole("heading", { name: "王建国" });
  await press("服务汇总加载失败，点击重试");
  expect(dom.getByRole("button", { name: /^投资服务/ }).textContent).toContain("1200万元");
});
