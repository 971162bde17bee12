/*
 * Renders the member screen on two mocked calls to check loading and retrying, then calls
 * `businessLines` directly to check how zeros, missing values and editions affect the texts.
 */
import { screen as dom } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { enumType, global } from "@/common";
import { api } from "@/net/api";
import { renderAsync, press } from "@tests/support/screens";
import { MemberDetail } from "./MemberDetail";
import { businessLines } from "./memberLines";

// The first test expects the completion rate of 84.25%, a line that exists only in this edition.
beforeEach(() => void (global.appSystemVersion = enumType.systemType.KRO));

it("shows the member only after both calls have succeeded, and repeats only the failed one", async () => {
  const detail = vi
    .spyOn(api, "getMyTeamDetail")
    .mockResolvedValue({ success: true, data: { name: "叶知秋", joinDate: "2026-03-02 09:00:00" } });
  // Refuses once and succeeds from the second call on, so that a single retry is enough.
  const business = vi
    .spyOn(api, "getMyTeamDetailBusiness")
    .mockResolvedValueOnce({ success: false, msg: "服务繁忙" })
    .mockResolvedValue({ success: true, data: { monthSignAmount: 0, signTargetRate: 84.25 } });
  await renderAsync(<MemberDetail item={{ id: 162 }} />);
  expect(dom.queryByText("叶知秋")).toBeNull();
  dom.getByText("服务繁忙");

  await press(/点击重试/);
  dom.getByText("叶知秋");
  dom.getByText("2026年03月02日");
  dom.getByText("84.25%");
  // The record contains no phone number.
  expect(dom.queryByRole("button", { name: "拨打电话" })).toBeNull();
  // The profile was requested once and the results twice, so the retry left the call that had
  // succeeded alone.
  expect([detail, business].map(({ mock }) => mock.calls)).toEqual([[[{ id: 162 }]], [[{ id: 162 }], [{ id: 162 }]]]);
});

it("distinguishes an amount of 0 from a missing one, and shows targets only in one edition", () => {
  const texts = (isKro: boolean) =>
    businessLines({ monthSignAmount: 0, registerCusNums: 3 }, isKro).map(({ name, value }) => `${name} ${value}`);
  // The amount of 0 stays visible as "0万元", and the four counts that the record lacks appear as
  // "0人".
  expect(texts(false)).toEqual([
    "本月已签约金额 0万元",
    "注册客户数 3人",
    "已签约客户数 0人",
    "本月新增注册客户数 0人",
    "本月新增签约客户 0人",
    "本月签约客户数 0人",
  ]);
  // A missing target becomes "-", but a missing rate becomes "0%". The first four lines are enough
  // to see that the targets take their places among the other figures.
  expect(texts(true).slice(0, 4)).toEqual(["本月签约目标 -", "本月已签约金额 0万元", "签约目标完成率 0%", "本月业绩目标 -"]);
});
