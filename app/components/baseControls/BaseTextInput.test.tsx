import { cleanup, fireEvent, render, screen } from "@testing-library/react";
import { afterEach, expect, it } from "vitest";
import { BaseTextInput } from "./BaseTextInput";

afterEach(cleanup);

it("goes on to the next field that takes text with the return key, which says so, and ends with the last", () => {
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
  const focused = () => document.activeElement as HTMLInputElement;
  const press = () => fireEvent.keyDown(focused(), { key: "Enter" });

  screen.getByLabelText("姓名").focus();
  expect(focused().enterKeyHint).toBe("next");
  press();
  expect([focused().getAttribute("aria-label"), focused().enterKeyHint]).toEqual(["邮箱", "done"]);
  press();
  expect(focused()).toBe(document.body);
});
