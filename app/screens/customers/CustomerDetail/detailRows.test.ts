import { expect, it, onTestFinished, vi } from "vitest";
import type { Customer } from "@/net/records/Customer";
import { detailRows } from "./detailRows";

const textOf = (customer: Partial<Customer>, name: string) =>
  detailRows({ id: 1001, name: "", ...customer }).find((row) => row.name === name)?.text;

it.each<[name: string, customer: Partial<Customer>, text: string]>([
  ["姓名", {}, "暂无"],
  ["邮箱", { email: "w@mail.example" }, "w@mail.example"],
  ["年龄", { age: 0 }, "暂无"],
  ["证件类型", { documentNoTypeStr: "" }, "身份证"],
  ["证件类型", { documentNoTypeStr: "护照" }, "护照"],
  ["出生日期", { birthday: Date.parse("1990-01-01T00:00:00+08:00") }, "1990-01-01"],
  ["出生日期", { birthday: Date.parse("1955-06-30T00:00:00+08:00") }, "1955-06-30"],
  ["出生日期", {}, "暂无"],
  ["可投资金额", { investAmount: 800 }, "800万元"],
  ["可投资金额", { investAmount: 0 }, "暂无"],
  ["可投资金额", { investAmount: "0.00" as never }, "暂无"],
])("%s of %j reads %s", (label, customer, text) => {
  expect(textOf(customer, label)).toBe(text);
});

it("shows a birthday as the same day on a phone in Singapore, whose clocks once differed from China's", () => {
  vi.stubEnv("TZ", "Asia/Singapore");
  onTestFinished(() => void vi.unstubAllEnvs());
  expect(textOf({ birthday: Date.parse("1970-03-07T00:00:00+08:00") }, "出生日期")).toBe("1970-03-07");
});
