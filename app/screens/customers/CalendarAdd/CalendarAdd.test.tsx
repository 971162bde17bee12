import { cleanup, fireEvent, screen as dom } from "@testing-library/react";
import { expect, it, onTestFinished, vi } from "vitest";
import { api } from "@/net/api";
import { renderAsync, press, spaceOutTaps } from "@tests/support/screens";
import { CalendarAdd, type CalendarAddParams } from "./CalendarAdd";

const due = new Date(2026, 2, 8, 9, 30).getTime();
const form = { id: 70001, reminderType: 1, customerId: 1001, reminderDate: due, memo: "电话沟通" };
const update = { type: "update", data: { form, customerName: "王建国", reminderTypeName: "日常沟通" } } as const;

const open = (params: CalendarAddParams) => renderAsync(<CalendarAdd {...params} />);
const doneButton = () => dom.getByRole<HTMLButtonElement>("button", { name: "完成" });
const write = (memo: string) => fireEvent.change(dom.getByLabelText("内容"), { target: { value: memo } });

it("sends an unchanged reminder as it was, and keeps the form open after a refused save", async () => {
  const send = vi
    .spyOn(api, "updateCalendar")
    .mockResolvedValueOnce({ success: false, msg: "服务繁忙" })
    .mockResolvedValue({ success: true });
  spaceOutTaps();
  await open(update);
  dom.getByText("2026-03-08 09:30:00");
  await press(doneButton());
  dom.getByText("服务繁忙");

  write("改为周一见面");
  await press(doneButton());
  await press(doneButton());
  expect(send.mock.calls).toEqual([[form], [{ ...form, memo: "改为周一见面" }]]);
});

it("can be saved once it has a type, a customer, a time and a text", async () => {
  await open({});
  write("电话沟通");
  expect(doneButton().disabled).toBe(true);
  cleanup();
  await open(update);
  expect(doneButton().disabled).toBe(false);
  write("");
  expect(doneButton().disabled).toBe(true);
});

it("converts a time that is picked on a phone in Tokyo to China's time", async () => {
  vi.stubEnv("TZ", "Asia/Tokyo");
  onTestFinished(() => void vi.unstubAllEnvs());
  vi.useFakeTimers({ toFake: ["Date"], now: new Date("2026-03-08T15:00:00+09:00") });
  const send = vi.spyOn(api, "updateCalendar").mockResolvedValue({ success: true });
  spaceOutTaps();
  await open({ type: "update", data: { ...update.data, form: { ...form, reminderDate: "" } } });
  await press(/^提醒时间/);
  dom.getByText("2026-03-08 15:00:00");
  await press(doneButton());
  expect(send.mock.lastCall).toMatchObject([{ reminderDate: "2026-03-08 14:00:00" }]);
});
