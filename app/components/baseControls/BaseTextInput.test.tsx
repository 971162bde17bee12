/*
 * Tests the text field through its DOM element: how the return key moves the focus, and which text
 * it takes or rejects. Small components hold the text in state as a form would, because the field
 * shows only the `value` it is given. A rejected change therefore leaves the former text in place,
 * and the tests read that back.
 */
import { cleanup, fireEvent, render, screen } from "@testing-library/react";
import { useState } from "react";
import { expect, it, vi } from "vitest";
import { BaseTextInput } from "./BaseTextInput";

it("focuses the next editable field with the return key, labels that key, and closes the keyboard in the last one", () => {
  render(
    <div data-screen="form">
      <BaseTextInput aria-label="姓名" />
      <BaseTextInput aria-label="编号" editable={false} />
      <div inert>
        <BaseTextInput aria-label="别处" />
      </div>
      <BaseTextInput aria-label="邮箱" />
    </div>,
  );
  // Looked up at each call, because the focus moves between the steps.
  const focused = () => document.activeElement as HTMLInputElement;
  const press = () => fireEvent.keyDown(focused(), { key: "Enter" });

  screen.getByLabelText("姓名").focus();
  expect(focused().enterKeyHint).toBe("next");
  press();
  // The read-only field and the one inside the `inert` element are both skipped. The hint is now
  // "done", as no editable field follows.
  expect([focused().getAttribute("aria-label"), focused().enterKeyHint]).toEqual(["邮箱", "done"]);
  press();
  expect(focused()).toBe(document.body);
});

it("accepts a mobile number in any notation, but not if it is too long", () => {
  function Mobile({ stored = "" }) {
    const [mobile, setMobile] = useState(stored);
    return <BaseTextInput aria-label="手机号" valid={{ type: "mobile" }} value={mobile} onChangeText={setMobile} />;
  }
  render(<Mobile />);
  const field = screen.getByLabelText<HTMLInputElement>("手机号");
  // Returns what the field shows afterwards: the filtered text if it was accepted, otherwise the
  // text from before.
  const paste = (value: string) => {
    fireEvent.change(field, { target: { value } });
    return field.value;
  };
  for (const text of [
    "138 0013 8002",
    "138-0013-8002",
    "+86 138 0013 8002",
    "\u202d+86\u00a013800138002\u202c",
    "１３８００１３８００２",
  ]) {
    // Emptied first, because a rejected text would leave the number of the previous round and the
    // check would pass wrongly.
    paste("");
    expect(paste(text)).toBe("13800138002");
  }
  // Twelve digits are rejected as a whole, not cut to eleven; the number from the loop stays.
  expect(paste("138001380021")).toBe("13800138002");
  // The country code disappears once it is complete: "+8" still gives "8", but "+86" gives an
  // empty text. The last entry leaves "13" in the field, which the next check expects to find
  // unchanged.
  expect(["+", "+8", "+86", "1", "13"].map(paste)).toEqual(["", "8", "", "1", "13"]);
  // A foreign number isn't mistaken for a Chinese one.
  expect(paste("+1 (381) 234-5678")).toBe("13");

  // Removes the first field, as otherwise two would have the same label and the lookup would
  // throw.
  cleanup();
  render(<Mobile stored="13800138002139" />);
  // Thirteen digits are still too many, but fewer than the fourteen stored, so the change is
  // accepted.
  fireEvent.change(screen.getByLabelText("手机号"), { target: { value: "1380013800213" } });
  expect(screen.getByLabelText("手机号")).toHaveProperty("value", "1380013800213");
});

it("keeps all characters of a number pasted with blanks, and rejects one that is too long", () => {
  function Field() {
    const [text, setText] = useState("");
    return <BaseTextInput aria-label="身份证号" keyboardType="code" maxLength={18} value={text} onChangeText={setText} />;
  }
  render(<Field />);
  const field = screen.getByLabelText<HTMLInputElement>("身份证号");
  // With this attribute, the browser would cut pasted text before the field removes the blanks.
  expect(field.hasAttribute("maxlength")).toBe(false);
  const paste = (value: string) => {
    fireEvent.change(field, { target: { value } });
    return field.value;
  };
  // These are 21 characters with the blanks and 18 without, which just fits.
  expect(paste(" 310101 19700307 001X")).toBe("31010119700307001X");
  // Has 19 characters, so the earlier number stays.
  expect(paste("310101919700307001X")).toBe("31010119700307001X");
});

// Each row holds the keyboard type, the text typed and the text passed on. Full-width digits and
// points become plain ones, and surplus decimals are cut, not rounded: 1200.339 gives 1200.33.
it.each([
  // Phones add a blank when they complete an address.
  ["email-address", "lin@tavix.example ", "lin@tavix.example"],
  ["number-pad", "6222 0200.０１", "6222020001"],
  ["two-decimals", "1,200.339 元", "1200.33"],
  ["two-decimals", "３３。３", "33.3"],
  ["two-decimals", ".5", "0.5"],
] as const)("keeps only the characters that suit the keyboard type %s: %j", (keyboardType, typed, taken) => {
  const write = vi.fn<(text: string) => void>();
  render(<BaseTextInput aria-label="内容" keyboardType={keyboardType} onChangeText={write} />);
  fireEvent.change(screen.getByLabelText("内容"), { target: { value: typed } });
  expect(write).toHaveBeenCalledExactlyOnceWith(taken);
});
