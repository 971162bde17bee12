import { act, fireEvent, screen as dom } from "@testing-library/react";
import { createRef } from "react";
import { beforeEach, expect, it, vi } from "vitest";
import { GlobalNotification } from "@/common";
import { global } from "@/common/global";
import { screenName } from "@/common/screenName";
import { api } from "@/net/api";
import { invalidate } from "@/net/liveData";
import { renderAsync, mockCall, press } from "@tests/support/screens";
import { Customers } from "./Customers";

const wang = { id: 1001, name: "王建国" };
const wu = { id: 1046, name: "吴国良" };

const list = vi.fn<typeof api.getAllCustomer>();
const riskValue = vi.fn<typeof api.riskValue>();
const tab = createRef<Customers>();

const open = () => renderAsync(<Customers ref={tab} title="客户" />);
const sendEvent = (id: "didAppear" | "backPress") => act(async () => tab.current!.onNavigatorEvent({ id }));
/** Returns the parameters of the list's last request, as they are sent. */
const lastQuery = () => JSON.parse(JSON.stringify(list.mock.lastCall![0])) as object;

beforeEach(() => {
  list.mockReset().mockResolvedValue({ success: true, data: { list: [wang] } });
  riskValue.mockReset().mockResolvedValue({ success: true, data: [{ id: 4, memo: "平衡型" }] });
  mockCall("getAllCustomer", list);
  mockCall("riskValue", riskValue);
});

it("applies a chosen order at once, and the filter when it is confirmed", async () => {
  await open();
  const paging = { pageNo: 1, pageSize: 20, token: null };
  expect(lastQuery()).toEqual({ ...paging, sources: null, riskValues: null });

  await press("排序");
  await press("投资金额优先", "menuitemradio");
  const byAmount = { queryType: 3, byCount: false, asc: false, defaults: false };
  expect(lastQuery()).toEqual({ ...paging, ...byAmount, sources: null, riskValues: null });

  await press("筛选");
  await press("已实名");
  await press("平衡型");
  fireEvent.change(dom.getByLabelText("最小笔数"), { target: { value: "2" } });
  fireEvent.change(dom.getByLabelText("最小金额(万)"), { target: { value: "1,200" } });
  expect(list).toHaveBeenCalledTimes(2);
  await press("确定");
  const filter = { authStatus: "1", startSignNum: 2, startSignAmount: 1200, sources: null, riskValues: [4] };
  expect(lastQuery()).toEqual({ ...paging, ...byAmount, ...filter });
  expect(dom.queryByLabelText("最小笔数")).toBeNull();

  await press("筛选");
  await press("重置");
  await press("确定");
  expect(lastQuery()).toEqual({ ...paging, ...byAmount, sources: null, riskValues: null });
  await press("排序");
  await press("沟通记录优先", "menuitemradio");
  expect(lastQuery()).toEqual({ ...paging, queryType: 2, sources: null, riskValues: null });
});

it("marks the buttons of active menus, and ignores a filter that wasn't confirmed", async () => {
  const inForce = () =>
    Array.from(document.querySelectorAll("[aria-description=生效中]"), (button) => button.textContent || button.getAttribute("aria-label"));
  await open();
  await press("筛选");
  await press("已实名");
  await press("排序");
  await press("沟通记录优先", "menuitemradio");
  expect(lastQuery()).toEqual({ pageNo: 1, pageSize: 20, token: null, queryType: 2, sources: null, riskValues: null });
  expect(inForce()).toEqual(["排序"]);

  await press("筛选");
  expect(dom.getByRole("button", { name: "已实名" }).getAttribute("aria-pressed")).toBe("false");
  await press("未实名");
  await press("确定");
  await sendEvent("didAppear");
  await act(async () => GlobalNotification.updateLeftDrawerCurrentListeners({ index: 1, option: { title: "已投客户" } }));
  expect(inForce()).toEqual(["客户分类", "排序", "筛选"]);
});

it("shows former customers, but doesn't open them", async () => {
  vi.spyOn(api, "getOnceCustomer").mockResolvedValue({ success: true, data: [wu] });
  const push = vi.spyOn(Customers.prototype, "pushModal").mockReturnValue();
  const onMenuChange = vi.fn<(options: unknown) => void>();
  const stop = GlobalNotification.addLeftDrawerOptionsListeners(({ options }) => onMenuChange(options.map(({ title }) => title)));
  await open();
  global.applyMicroMarketing = false;
  await sendEvent("didAppear");
  expect(onMenuChange).toHaveBeenLastCalledWith(["全部客户", "已投客户", "失效客户"]);
  fireEvent.click(dom.getByText("王建国"));
  expect(push).toHaveBeenCalledExactlyOnceWith(screenName.INVESTOR_DETAIL, expect.objectContaining({ investor: wang }));

  await act(async () => GlobalNotification.updateLeftDrawerCurrentListeners({ index: 2, option: { title: "失效客户" } }));
  fireEvent.click(dom.getByText("吴国良"));
  expect(push).toHaveBeenCalledOnce();
  stop();
});

it("shows changes made elsewhere, even if an older reply arrives later", async () => {
  let answerLate = (_reply: Awaited<ReturnType<typeof list>>) => {};
  list.mockReturnValueOnce(new Promise((resolve) => void (answerLate = resolve)));
  await open();
  list.mockResolvedValue({ success: true, data: { list: [{ id: 1048, name: "周小满" }, wang] } });
  await act(async () => invalidate("getAllCustomer"));
  answerLate({ success: true, data: { list: [wang] } });
  await act(async () => {});
  expect(dom.queryByText("周小满")).toBeTruthy();
});

it("closes an open menu with the back key, and then the app", async () => {
  const exit = vi.spyOn(Customers.prototype, "exitApp").mockReturnValue();
  await open();
  await press("排序");
  await sendEvent("backPress");
  expect(dom.queryByRole("menu")).toBeNull();
  expect(exit).not.toHaveBeenCalled();
  await sendEvent("backPress");
  expect(exit).toHaveBeenCalledOnce();
});

it("shows the customers after a retry when the network is back", async () => {
  riskValue.mockResolvedValueOnce({ success: false, msg: "网络连接失败" });
  await open();
  expect(dom.queryByRole("button", { name: "客户分类" })).toBeNull();
  await press("刷新");
  dom.getByText("王建国");
  dom.getByRole("button", { name: "客户分类" });
});

it("doesn't keep the customers of the previous category if the new one fails to load", async () => {
  vi.spyOn(api, "getIncastCustomer").mockResolvedValue({ success: false, msg: "服务繁忙" });
  await open();
  await sendEvent("didAppear");
  await act(async () => GlobalNotification.updateLeftDrawerCurrentListeners({ index: 1, option: { title: "已投客户" } }));
  dom.getByText("服务繁忙");
  expect(dom.queryByText("王建国")).toBeNull();
});
