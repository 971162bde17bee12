/*
 * Checks the rules as plain functions first, then the rendered field: how it limits the length
 * while typing, and where the focus goes after a failed validation. The rendered tests share one
 * component and one handle.
 */
import { fireEvent, render, screen } from "@testing-library/react";
import { createRef, useState } from "react";
import { expect, it } from "vitest";
import { Input, type InputHandle } from "./Input";
import { findFault, type InputRule } from "./inputRules";

// Lengths are weighted: "周雅" counts as 4 and meets a minimum of 4, while "ab" counts as 2 and
// misses 5. LENGTH without a limit checks nothing, CUSTOM ignores the minimum length, and PHONE
// ignores `validHint`.
it.each<[text: string, rule: InputRule, fault: string | undefined]>([
  ["", { validMinLength: 4 }, undefined],
  ["", { validType: "LENGTH" }, undefined],
  ["ab", { validType: "LENGTH", validMinLength: 5, hint: "昵称" }, "昵称至少需要2.5个汉字或5个字母"],
  ["周雅", { validType: "LENGTH", validMinLength: 4 }, undefined],
  ["", { validType: "EMAIL" }, undefined],
  ["", { validType: "EMAIL", validMinLength: 2 }, "至少需要1个汉字或2个字母"],
  ["", { validType: "EMAIL", validNull: true }, "请输入邮箱地址"],
  ["zhou_yaqin@tavix.com.cn", { validType: "EMAIL" }, undefined],
  ["zhou.yaqin@tavix.cn", { validType: "EMAIL" }, "请输入正确的邮箱地址"],
  ["zhou@tavix.world", { validType: "EMAIL" }, "请输入正确的邮箱地址"],
  ["13812345678", { validType: "PHONE" }, undefined],
  ["12812345678", { validType: "PHONE", validHint: "不用于此" }, "请输入正确的手机号码"],
  ["(021)12345678", { validType: "TEL" }, undefined],
  ["021-12345678", { validType: "TEL" }, undefined],
  ["12345", { validType: "TEL", validHint: "请检查电话" }, "请检查电话"],
  ["A12", { validType: "CUSTOM", validReg: "^\\d+$" }, "格式不正确"],
  ["12", { validType: "CUSTOM", validReg: "^\\d+$", validMinLength: 8 }, undefined],
])("validates %j with %j", (text, rule, fault) => {
  expect(findFault(text, rule)).toBe(fault);
});

const handle = createRef<InputHandle>();

/**
 * Has to store the reported text, because `Input` undoes a change by reporting the last accepted
 * text instead. The maximum is a string here to cover that form too.
 */
function Nickname() {
  const [value, setValue] = useState("");
  return (
    <Input ref={handle} aria-label="昵称" value={value} validType="LENGTH" validMinLength={4} validMaxLength="10" onChangeText={setValue} />
  );
}

it("undoes text that is too long, but accepts the letters typed to enter a character", () => {
  render(<Nickname />);
  const field = screen.getByLabelText<HTMLInputElement>("昵称");
  const type = (value: string) => {
    fireEvent.change(field, { target: { value } });
    return field.value;
  };
  // Weighs 16, over the limit of 10, but is kept because there is no earlier text to restore.
  expect(type("一段粘贴的长文字")).toBe("一段粘贴的长文字");
  expect(type("财富顾问")).toBe("财富顾问");
  // Weighs 8 + 3 = 11, so the text of weight 8 comes back.
  expect(type("财富顾问abc")).toBe("财富顾问");
  fireEvent.compositionStart(field);
  // Weighs 12, but the length isn't checked during a composition.
  expect(type("财富顾问zhou")).toBe("财富顾问zhou");
  expect(type("财富顾问周")).toBe("财富顾问周");
  fireEvent.compositionEnd(field);
  // The return key confirms the character. Safari sends its event only after the end of the composition.
  field.focus();
  // Browsers report the key code 229 for a key that the input method handles.
  fireEvent.keyDown(field, { key: "Enter", keyCode: 229 });
  expect(document.activeElement).toBe(field);
  expect(field.value).toBe("财富顾问周");
  // The end of the composition stored the text of weight 10, so this one of weight 12 falls back
  // to it.
  expect(type("财富顾问周周")).toBe("财富顾问周");
});

it("takes the focus when its value isn't valid", () => {
  render(<Nickname />);
  // The empty value weighs 0, below the minimum of 4, which the message also gives as 4 / 2
  // characters.
  expect(handle.current!.valid()).toBe("至少需要2个汉字或4个字母");
  expect(document.activeElement).toBe(screen.getByLabelText("昵称"));
});
