/*
 * Tests the members panel by itself, with mocked endpoints for the list and the statistics and
 * plain mocks for its callbacks. The filter tests read the arguments of the last list request, as
 * these show which choice was really applied.
 */
import { act, cleanup, fireEvent, screen as dom, within } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { enumType, global } from "@/common";
import { pressBackOnOverlay } from "@/navigation/overlays";
import { api } from "@/net/api";
import type { TeamMember } from "@/net/records/TeamMember";
import { renderAsync, press, spaceOutTaps } from "@tests/support/screens";
import { TeamMembersPanel } from "./TeamMembersPanel";

/**
 * The names cover the limits of shortening: exactly 15 characters, 16, and none. The sparse
 * entries also check the fallbacks for missing fields.
 */
const members: TeamMember[] = [
  {
    id: 1,
    name: "一二三四五六七八九十一二三四五",
    mobile: "13800138159",
    useApp: 1,
    deptName: "上海二部",
    monthSignTarget: "20万元",
    monthSign: "0万元",
  },
  { id: 2, name: "一二三四五六七八九十一二三四五六", useApp: 0 },
  { id: 3, name: "" },
];

const callbacks = {
  onSearch: vi.fn<() => void>(),
  onMember: vi.fn<(member: TeamMember) => void>(),
  onCall: vi.fn<(mobile: string) => void>(),
  onInvite: vi.fn<() => void>(),
};

/**
 * Spies are created by functions so that `list` and `count` can take their exact types from them.
 */
const mockList = () => vi.spyOn(api, "getMyTeamList").mockResolvedValue({ success: true, data: members });
const mockCount = () =>
  vi.spyOn(api, "getTeamStatistics").mockResolvedValue({ success: true, data: { membersCount: 12, notUseAppCount: 2 } });
let list: ReturnType<typeof mockList>;
let count: ReturnType<typeof mockCount>;

const show = () => renderAsync(<TeamMembersPanel deptCode="D112" {...callbacks} />);
const choose = (group: string, chip: string) => press(within(dom.getByRole("group", { name: group })).getByRole("button", { name: chip }));
/**
 * Picks out the department and the filters, so that anything else the list sends doesn't matter to
 * the comparison.
 */
const lastQuery = () => {
  const { deptCode, memberScope, useApp } = list.mock.lastCall![0];
  return { deptCode, memberScope, useApp };
};

beforeEach(() => {
  spaceOutTaps();
  global.appSystemVersion = enumType.systemType.KRO;
  list = mockList();
  count = mockCount();
});

it("lists the members, and can open and call them", async () => {
  await show();
  // The mocked answer has no count of new members, hence the "0人" at the end.
  expect(dom.getByRole("region", { name: "团队成员统计" }).textContent).toBe("团队成员统计12人团队成员2人未使用APP成员0人本月新增成员");
  // Finds the three rows by the start of their names, including the "-" of the nameless member.
  const names = dom.getAllByRole("button", { name: /^(一二三|-)/ });
  expect(names.map(({ textContent }) => textContent)).toEqual([members[0]!.name, "一二三四五六七八九十一二三...", "-"]);
  // Only the second member has `useApp: 0`. The third has no value and must stay unmarked.
  expect(dom.getAllByText("未使用")).toHaveLength(1);

  fireEvent.click(names[1]!);
  // Only the first member has a mobile number.
  await press("拨打电话");
  expect(callbacks.onMember.mock.calls).toEqual([[members[1]]]);
  expect(callbacks.onCall.mock.calls).toEqual([["13800138159"]]);
});

it("shows targets only in the edition that has them", async () => {
  await show();
  expect(dom.getAllByText("签约目标：")).toHaveLength(members.length);
  cleanup();
  global.appSystemVersion = enumType.systemType.KRO_MARKET;
  await show();
  expect(dom.queryByText("签约目标：")).toBeNull();
});

it("applies filters only after 确认, and keeps the last choice", async () => {
  await show();
  await press("筛选成员");
  await choose("成员范围", "本月新增");
  await press("确认");
  // `toEqual` ignores undefined properties, so a filter that isn't set may be undefined here.
  expect(lastQuery()).toEqual({ deptCode: "D112", memberScope: 0 });

  await press("筛选成员");
  await press("重置");
  await choose("激活状态", "未使用APP");
  // Closes the sheet by the back key, which must not apply what was chosen.
  act(() => void pressBackOnOverlay());
  // One request is from opening the panel and one from the first 确认. The back key has added none.
  expect(list).toHaveBeenCalledTimes(2);

  await press("筛选成员");
  // The reset put the first group back to 全部, and 未使用APP was kept although the sheet was closed
  // without confirming.
  expect(dom.getAllByRole("button", { pressed: true }).map(({ textContent }) => textContent)).toEqual(["全部", "未使用APP"]);
  await press("确认");
  expect(lastQuery()).toEqual({ deptCode: "D112", useApp: 0 });
  // Filtering loads the rows again but not the statistics above them.
  expect(count).toHaveBeenCalledOnce();
});

it("reports that the statistics couldn't be loaded, and can load them again", async () => {
  // Fails once, so the retry gets the usual answer with 12 members.
  count.mockResolvedValueOnce({ success: false, msg: "服务繁忙" });
  await show();
  await press("成员统计加载失败，点击重试");
  expect(dom.getByText("12人")).toBeDefined();
});
