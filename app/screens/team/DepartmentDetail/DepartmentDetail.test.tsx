/*
 * Checks the two tabs of the department screen by rendering it, and the formatting of signed
 * amounts by calling `salesLines` directly.
 */
import { fireEvent, screen as dom } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { enumType, global, screenName } from "@/common";
import { api } from "@/net/api";
import { renderAsync, press } from "@tests/support/screens";
import { DepartmentDetail } from "./DepartmentDetail";
import { salesLines } from "./salesLines";

it("opens the departments below, but no employees, even if their rows contain a `deptCode`", async () => {
  // The cards call `isKro()` while they render, so the edition must be set before that. The value
  // is global and stays set after this test.
  global.appSystemVersion = enumType.systemType.KRO_MARKET;
  const team = {
    empList: [{ name: "林晓峰", deptCode: "D1", signAmountStr: "674万元" }],
    deptList: [{ name: "上海分公司", deptCode: "D11", members: 57 }],
  };
  // One reply serves both tabs, each of which reads its own list from it.
  vi.spyOn(api, "getMyTeamDept").mockResolvedValue({ success: true, data: team });
  const push = vi.spyOn(DepartmentDetail.prototype, "pushModal").mockReturnValue();
  await renderAsync(<DepartmentDetail title="华东财富管理中心" deptCode="D1" />);
  dom.getByText("674万元");
  expect(dom.queryByText("部门人数")).toBeNull();
  expect(dom.queryByRole("button", { name: /林晓峰/ })).toBeNull();

  await press("部门");
  expect(dom.queryByText("林晓峰")).toBeNull();
  fireEvent.click(dom.getByRole("button", { name: /上海分公司.*57人/ }));
  expect(push.mock.calls).toEqual([[screenName.TEAM_DETAIL, { title: "上海分公司", deptCode: "D11" }]]);
});

// Each row holds the signed amount, its foreign part, and the expected value and subordinate
// value. A foreign part of "0", or one equal to the whole amount, adds nothing.
it.each([
  ["674万元", undefined, "674万元", undefined],
  ["674万元", "0", "674万元", undefined],
  ["674", "674", "674", undefined],
  ["360万元", "50万美元", "折合360万元", "50万美元"],
])("formats a signed amount of %s, with %s in foreign currencies", (signAmountStr, signAmountForeignCurrency, value, subValue) => {
  // The lines are read by position. With `true` and no number of members there are three, whereas
  // a number of members would come first and shift them.
  const [target, line, rate] = salesLines(
    { name: "林晓峰", target: 800, signAmountStr, signAmountForeignCurrency, finishRate: "84.25%" },
    true,
  );
  expect([target?.value, line?.value, line?.subValue, rate?.value]).toEqual(["800万元", value, subValue, "84.25%"]);
});
