/*
 * Checks which panels the summary screen shows, how it recovers from a failed load and where the
 * insurance panel leads. `load` and `loadBankSetting` stand in for the two api calls; before each
 * test both get successful answers again, which a test can override before it renders.
 */
import { fireEvent, screen as dom } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { env, screenName } from "@/common";
import { api } from "@/net/api";
import { renderAsync, press, signIn } from "@tests/support/screens";
import { SignRecord } from "./SignRecord";

/**
 * `insReservationNum` is 0 and `lmSignAmount` is missing, so `withoutBank` covers both ways to get
 * a "-".
 */
const summary = { kroReservationNum: 2, kroSignAmount: "300万元", insReservationNum: 0, insSignAmount: 0, lmReservationNum: 1 };
const panels = () => dom.queryAllByRole("button", { name: /服务|银行/ }).map(({ textContent }) => textContent);
const withoutBank = ["投资服务2笔签约金额: 300万元", "保险服务-笔保费: -", "事务服务1笔成交金额: -"];

const load = vi.fn<typeof api.getReservationSummary>();
const loadBankSetting = vi.fn<typeof api.passportOtherParams>();

beforeEach(async () => {
  // Setting both addresses here also undoes the test that clears `insApi`.
  env.kro = { ...env.kro, insApi: "https://ins.example", insH5: "https://ins.example" };
  await signIn({ token: "t&1", name1: "a+b=" });
  vi.spyOn(api, "getReservationSummary").mockImplementation(load.mockReset().mockResolvedValue({ success: true, data: summary }));
  vi.spyOn(api, "passportOtherParams").mockImplementation(loadBankSetting.mockReset().mockResolvedValue({ success: true, data: 1 }));
});

// The last case answers with `data: 1` but no success, which shows that the data of a failed reply
// is ignored.
it.each([
  ["the enterprise has one", { success: true, data: 1 }, [...withoutBank, "银行频道查看详情"]],
  ["the enterprise has none", { success: true, data: 0 }, withoutBank],
  ["the setting can't be loaded", { success: false, data: 1 }, withoutBank],
])("shows the bank channel only if the enterprise has one: %s", async (_case, answer, shown) => {
  loadBankSetting.mockResolvedValue(answer);
  await renderAsync(<SignRecord />);
  expect(panels()).toEqual(shown);
});

it("shows no policies if the enterprise has no insurances", async () => {
  env.kro = { ...env.kro, insApi: "" };
  await renderAsync(<SignRecord />);
  expect(panels()).toEqual([withoutBank[0], withoutBank[2], "银行频道查看详情"]);
});

it("shows only the error if the totals can't be loaded", async () => {
  // Only the first load fails; the retry gets the default answer.
  load.mockResolvedValueOnce({ success: false, msg: "服务繁忙" });
  await renderAsync(<SignRecord />);
  dom.getByText("服务繁忙");
  expect(dom.queryByText("银行频道")).toBeNull();
  await press(/点击重试/);
  dom.getByText("银行频道");
});

it("opens the adviser's policies on the insurance site", async () => {
  const open = vi.spyOn(SignRecord.prototype, "pushModal").mockReturnValue();
  await renderAsync(<SignRecord />);
  fireEvent.click(dom.getByRole("button", { name: /保险服务/ }));
  // `t&1` and `a+b=` must arrive encoded: a bare `&` would end the token, and a bare `+` can be
  // read as a space.
  const uri = "https://ins.example/policylist?isrn=1&isSearchSuccess=1&tab=advisor&adviserId=101&entId=11&tokens=t%261&appkey=a%2Bb%3D";
  expect(open.mock.calls).toEqual([[screenName.H5SCREEN, { source: { uri }, title: "我的保险" }]]);
});
