/*
 * Mounts the chart with requests that stay open until a test answers them, so each test decides
 * when and in which order replies arrive. The first entry of `answers` belongs to the period shown
 * at the start, and each press that loads adds another. The curve is read through the label of its
 * image.
 */
import { act, render, screen as dom } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { api } from "@/common";
import { press } from "@tests/support/screens";
import { NetValueChart } from "./NetValueChart";

type Reply = Awaited<ReturnType<typeof api.getNetValue>>;

let answers: ((reply: Reply) => Promise<void>)[];

/**
 * Holds for up to nine values, since a single digit follows the fixed 0 of the day.
 */
const rowsOf = (...values: string[]): Reply => ({
  success: true,
  data: values.map((netValueStr, day) => ({ date: `2026-01-0${day + 1}`, value: Number(netValueStr), netValueStr })),
});
const curve = () => dom.getByRole("img").getAttribute("aria-label");

beforeEach(() => {
  answers = [];
  vi.spyOn(api, "getNetValue").mockImplementation(() => new Promise((resolve) => answers.push((reply) => act(async () => resolve(reply)))));
  render(<NetValueChart param={{ productId: 7 }} />);
});

it("shows the period that was chosen last, even if an older reply arrives later", async () => {
  await press("年");
  await answers[1]!(rowsOf("1.0000", "1.2000"));
  await answers[0]!(rowsOf("1.1000", "1.1500"));
  expect(curve()).toContain("1.2000");
  expect(dom.queryByText("数据加载中...")).toBeNull();
});

it("removes the old curve if another period fails to load, and offers to load it again", async () => {
  await answers[0]!(rowsOf("1.1000", "1.1500"));
  await press("季");
  await answers[1]!({ success: false });
  expect(curve()).toBe("暂无数据");
  await press("净值加载失败，点击重试");
  // One value shows its reading without a touch, which is why its date can be found below.
  await answers[2]!(rowsOf("1.3000"));
  expect(curve()).toContain("1.3000");
  dom.getByText("2026-01-01");
});

it("shows a zero if there are no net values", async () => {
  // A success without data counts as a fund without values, not as a failure.
  await answers[0]!({ success: true });
  expect(dom.getByRole("status").textContent).toContain("净值: 0.0000");
});
