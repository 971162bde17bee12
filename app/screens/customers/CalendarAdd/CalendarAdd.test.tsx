import { cleanup, fireEvent, screen as dom } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { api } from "@/net/api";
import { draw, press, tapUnhurried } from "@tests/support/screens";
import { CalendarAdd, type CalendarAddParams } from "./CalendarAdd";

const due = new Date(2026, 2, 8, 9, 30).getTime();
const form = { id: 70001, reminderType: 1, customerId: 1001, reminderDate: due, memo: "电话沟通" };
const update = { type: "update", data: { form, customerName: "王建国", reminderTypeName: "日常沟通" } } as const;

const open = (params: CalendarAddParams) => draw(<CalendarAdd {...params} />);
const done = () => dom.getByRole<HTMLButtonElement>("button", { name: "完成" });
const write = (memo: string) => fireEvent.change(dom.getByLabelText("内容"), { target: { value: memo } });

it("sends a reminder as it was while nothing is changed, and tells the opener of a success alone", async () => {
  const send = vi
    .spyOn(api, "updateCalendar")
    .mockResolvedValueOnce({ success: false, msg: "服务繁忙" })
    .mockResolvedValue({ success: true });
  tapUnhurried();
  const onUpdate = vi.fn<(reminder?: object) => void>();
  await open({ ...update, onUpdate });
  dom.getByText("2026-03-08 09:30:00");
  await press(done());
  dom.getByText("服务繁忙");
  expect(onUpdate).not.toHaveBeenCalled();

  write("改为周一见面");
  await press(done());
  await press(done());
  const changed = { ...form, memo: "改为周一见面" };
  expect(send.mock.calls).toEqual([[form], [changed]]);
  expect(onUpdate.mock.calls).toEqual([[{ ...update.data, form: changed }]]);
});

it("waits for a kind, a customer, a time and a text", async () => {
  await open({});
  write("电话沟通");
  expect(done().disabled).toBe(true);
  cleanup();
  await open(update);
  expect(done().disabled).toBe(false);
  write("");
  expect(done().disabled).toBe(true);
});
