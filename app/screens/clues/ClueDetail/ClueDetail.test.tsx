/*
 * Tests `ClueDetail` with a clue that hasn't become a customer and with one that has. The head's
 * four facts serve as the main evidence, because they combine the clue itself, the latest talk and
 * the loaded customer. The browsing history stays empty throughout.
 */
import { act, fireEvent, screen as dom } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { screenName } from "@/common";
import { api } from "@/net/api";
import { invalidate } from "@/net/liveData";
import type { Clue, ClueTracking } from "@/net/records/Clue";
import type { Customer } from "@/net/records/Customer";
import { renderAsync, mockCall, spaceOutTaps } from "@tests/support/screens";
import { ClueDetail } from "./ClueDetail";

const clue: Clue = { wechatInfoId: "900001", investorId: 900001, nickName: "", wechat: { nickname: "海阔天空" } };
/**
 * `ClueDetail` loads a customer only if both `register` and `registerId` are set.
 */
const converted: Clue = { ...clue, register: true, registerId: 1006, registerTypeStr: "手动转化", timeLastRegisted: "2026-03-09T10:00:00" };
/**
 * Sets the talks that the service returns. A second call in the same test changes what the next
 * load gets.
 */
const talksAre = (...content: ClueTracking[]) => mockCall("getTrackingList", async () => ({ success: true, param: { content } }));
const loadCustomer = vi.fn<typeof api.getCustomerInfo>();

beforeEach(() => {
  spaceOutTaps();
  vi.spyOn(api, "getMarketClueList").mockResolvedValue({ success: true, param: { content: [] } });
  // `mockReset` drops the calls and answers of the previous test. Otherwise the check that no
  // customer was loaded could see old calls.
  vi.spyOn(api, "getCustomerInfo").mockImplementation(loadCustomer.mockReset());
});

const open = (data: Clue) => renderAsync(<ClueDetail data={data} />);
/**
 * Returns the values in the order of `ClueHead`: latest talk, way of conversion, time of
 * conversion, customer.
 */
const facts = () => dom.getAllByRole("definition").map(({ textContent }) => textContent);

it("shows a new talk and its time", async () => {
  const push = vi.spyOn(ClueDetail.prototype, "pushModal").mockReturnValue();
  talksAre();
  await open(clue);
  dom.getByText("未转化");
  dom.getByText("暂无沟通记录");
  // Facts without a value show a dash, and this clue has none of the four.
  expect(facts()).toEqual(["-", "-", "-", "-"]);
  expect(loadCustomer).not.toHaveBeenCalled();

  fireEvent.click(dom.getByRole("button", { name: "添加沟通" }));
  // The clue's `nickName` is empty, so the name comes from its WeChat profile.
  const opened = { investorId: 900001, investorName: "海阔天空" };
  expect(push.mock.calls).toEqual([[screenName.LEADS_MARKETING_CLUE_ADD_TRACKING, opened]]);
  talksAre({ timeCreated: "2026-03-10T09:05:00", timeNotified: null, description: "下周三到访" });
  // Invalidating the call makes the open list load again. `act` waits until the new talk has been
  // rendered.
  await act(async () => invalidate("getTrackingList"));
  expect(dom.getByRole("article").textContent).toBe("提醒时间-沟通内容下周三到访");
  // The list hands its first talk to the head, where 2026-03-10T09:05:00 is shown to the minute.
  expect(facts()[0]).toBe("2026-03-10 09:05");
});

it("shows the customer that a clue has become, and calls them", async () => {
  talksAre();
  loadCustomer.mockResolvedValue({ success: true, data: { id: 1006, name: "沈雨桐", mobile: "13800201006" } as Customer });
  const call = vi.spyOn(ClueDetail.prototype, "call").mockReturnValue();
  await open(converted);
  // There is no talk, so the first fact stays a dash. The next two come from the clue, and the
  // name comes from the loaded customer.
  expect(facts()).toEqual(["-", "手动转化", "2026-03-09 10:00", "沈雨桐"]);
  fireEvent.click(dom.getByRole("button", { name: "13800201006" }));
  expect(call).toHaveBeenCalledWith("13800201006");
});

it("only offers to add a talk if the customer can't be loaded", async () => {
  talksAre();
  loadCustomer.mockResolvedValue({ success: false });
  await open(converted);
  expect(dom.getAllByRole("button").map(({ textContent }) => textContent)).toContain("添加沟通");
  // After a failure the query is no longer pending, so the inactive call button must be gone as
  // well.
  expect(dom.queryByText("加载中")).toBeNull();
});
