/*
 * Runs `checkText` on a table of texts and settings and compares the whole result, not just the
 * message.
 */
import { expect, it } from "vitest";
import { checkText } from "./checkText";
import type { ValidSettings } from "./ValidSettings";

// An undefined message means that nothing is reported. "110101199013071234" has the right length
// but fails because its month would be 13.
it.each<[text: string, settings: ValidSettings, message: string | undefined]>([
  ["", {}, undefined],
  ["", { type: "mobile" }, undefined],
  ["", { nullable: false }, "请输入内容"],
  [" ", { nullable: false, field: "客户姓名" }, "请输入客户姓名"],
  ["", { type: "email", nullable: false, field: "邮箱", hint: "对账单寄到哪里？" }, "对账单寄到哪里？"],
  ["13812345678", { type: "mobile" }, undefined],
  ["1381234567", { type: "mobile" }, "请输入正确的手机号码"],
  ["12812345678", { type: "mobile", field: "联系电话" }, "请输入正确的联系电话"],
  ["zhou.yaqin@mail.tavix.example", { type: "email" }, undefined],
  ["zhou@tavix", { type: "email" }, "请输入正确的邮箱地址"],
  ["11010119900307123x", { type: "IDNum" }, undefined],
  ["110101900307123", { type: "IDNum" }, undefined],
  ["110101199013071234", { type: "IDNum" }, "请输入正确的身份证号码"],
  ["任意密码", { type: "password" }, undefined],
])("checks %j against %j", (text, settings, message) => {
  // Accepted texts give `validable: false`, never `valid: true`, so both outcomes follow from
  // whether the row has a message.
  expect(checkText(text, settings)).toEqual(message ? { validable: true, valid: false, msg: message } : { validable: false });
});
