/*
 * Drives the department screen through its buttons, with a mocked department list, and checks
 * folding, the single choice and the retry after a failed load. The `refresh` and `back` mocks are
 * shared by the tests and reset before each one, so call counts start at zero.
 */
import { act, screen as dom } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { global } from "@/common";
import { api } from "@/net/api";
import { storage } from "@/storage/storage";
import { renderAsync, press, spaceOutTaps } from "@tests/support/screens";
import { DepartmentSwitch, type DepartmentSwitchParams } from "./DepartmentSwitch";

/**
 * Has its own constant because the second test expects this whole record, `childs` included, to be
 * stored.
 */
const hangzhou = { code: "D12", name: "杭州分公司", childs: [{ code: "D121", name: "杭州一部" }] };
const tree = [{ code: "D1", name: "华东中心", childs: [{ code: "D11", name: "上海分公司", childs: [] }, hangzhou] }];

const refresh = vi.fn<NonNullable<DepartmentSwitchParams["refresh"]>>();
const back = vi.fn<() => void>();

const open = (currentDept?: { code: string }) => renderAsync(<DepartmentSwitch currentDept={currentDept} refresh={refresh} />);
/**
 * Reads the texts of the buttons with `aria-current` set. An empty list means that no department
 * is marked.
 */
const marked = () => dom.queryAllByRole("button", { current: true }).map(({ textContent }) => textContent);

beforeEach(() => {
  spaceOutTaps();
  vi.spyOn(api, "getMyDeptList").mockResolvedValue({ success: true, data: tree });
  vi.spyOn(DepartmentSwitch.prototype, "back").mockImplementation(back.mockReset());
  refresh.mockReset();
});

it("collapses a department, and keeps departments below it collapsed", async () => {
  await open({ code: "D121" });
  expect(marked()).toEqual(["杭州一部"]);
  await press("收起杭州分公司");
  await press("收起华东中心");
  expect(dom.queryByText("杭州分公司")).toBeNull();
  // D12 was folded before D1, and its code is still in the folded set, so unfolding D1 brings back
  // D12 without D121.
  await press("展开华东中心");
  dom.getByText("上海分公司");
  expect(dom.queryByText("杭州一部")).toBeNull();
  await press("展开杭州分公司");
  dom.getByText("杭州一部");
});

it("accepts one choice, passes it to `refresh`, stores the department and closes", async () => {
  // Saving stays pending until `stored` is called, which lets the test press a second department
  // in the meantime.
  let stored = () => {};
  const save = vi.spyOn(storage, "save").mockReturnValue(new Promise((resolve) => (stored = resolve)));
  await open();
  expect(marked()).toEqual([]);
  await press("杭州分公司");
  await press("上海分公司");
  expect(marked()).toEqual(["杭州分公司"]);
  expect(back).not.toHaveBeenCalled();
  await act(async () => stored());
  // The choice is complete by now, and a further press must still have no effect.
  await press("上海分公司");
  expect(refresh.mock.calls).toEqual([[{ title: "杭州分公司", currentDept: { code: "D12" } }]]);
  expect(save.mock.calls).toEqual([[global.STORAGE_GLOBAL_TEAM_CURRENT_DEPT, hangzhou]]);
  expect(back).toHaveBeenCalledOnce();
});

it("can load the departments again after a failure", async () => {
  // Only the first call fails. The retry gets the tree from `beforeEach`.
  vi.mocked(api.getMyDeptList).mockResolvedValueOnce({ success: false, msg: "服务繁忙" });
  await open();
  dom.getByText("服务繁忙");
  await press(/点击重试/);
  expect(dom.getByText("华东中心")).toBeDefined();
});
