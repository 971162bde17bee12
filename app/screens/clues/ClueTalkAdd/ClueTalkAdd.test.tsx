/*
 * Saves the same talk twice: first without a reminder, which the service refuses, then with one.
 * The two recorded requests show both the time conversion and that the text was kept.
 */
import { fireEvent, render, screen as dom } from "@testing-library/react";
import { expect, it, onTestFinished, vi } from "vitest";
import { api } from "@/net/api";
import { press, spaceOutTaps } from "@tests/support/screens";
import { ClueTalkAdd } from "./ClueTalkAdd";

/** Presses the last 确定, which is in the confirmation. The form below may have a button of the same name. */
async function save() {
  await press("保存");
  await press(dom.getAllByText("确定").at(-1)!);
}

it("sends the reminder in China's time zone, and keeps the talk after a refused save", async () => {
  // Tokyo is one hour ahead of China, so a reminder formatted in the device's own zone would be an
  // hour late.
  vi.stubEnv("TZ", "Asia/Tokyo");
  onTestFinished(() => void vi.unstubAllEnvs());
  // Only `Date` is faked. Real timers keep running, so asynchronous work can still finish.
  vi.useFakeTimers({ toFake: ["Date"], now: new Date("2026-03-08T15:00:00+09:00") });
  spaceOutTaps();
  const add = vi
    .spyOn(api, "addClueInvestorTracking")
    .mockResolvedValueOnce({ success: false, msg: "服务繁忙" })
    .mockResolvedValue({ success: true });
  render(<ClueTalkAdd investorId="900001" investorName="" />);
  fireEvent.change(dom.getByLabelText("沟通内容"), { target: { value: "下周三到访" } });
  await save();
  dom.getByText("服务繁忙");

  await press(/提醒时间/);
  // Accepts the time that the picker offers, which is the faked current time.
  await press(dom.getAllByText("确定").at(-1)!);
  await save();
  const tracking = { investorId: "900001", status: "PUBLISHED", description: "下周三到访" };
  // 15:00 in Tokyo is 06:00 UTC, and so 14:00 in China.
  const timeNotified = "2026-03-08T14:00:00";
  expect(add.mock.calls).toEqual([[{ timeNotified: null, tracking }], [{ timeNotified, tracking }]]);
  dom.getByText("保存成功");
});
