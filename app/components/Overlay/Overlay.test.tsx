/*
 * Checks two nested sheets on one page: which content is inert, which sheet the back key closes
 * and where the focus goes. The key is simulated by calling `pressBackOnOverlay`, whose result
 * tells whether an overlay took it.
 */
import { act, fireEvent, render, screen as dom } from "@testing-library/react";
import { useState } from "react";
import { expect, it } from "vitest";
import { pressBackOnOverlay } from "@/navigation/overlays";
import { Overlay } from "./Overlay";

/** A list with a sheet that can open a second one. */
function Page({ covered = false }) {
  // 0 means no sheet, 1 the first and 2 both. Dismissing the second therefore sets 1, which leaves
  // the first open.
  const [open, setOpen] = useState(0);
  return (
    <div data-screen="customers" inert={covered}>
      <main>
        <button onClick={() => setOpen(1)}>客户</button>
        <Overlay isOpen={open > 0} onDismiss={() => setOpen(0)} label="操作">
          <button onClick={() => setOpen(2)}>选择日期</button>
          <Overlay isOpen={open > 1} onDismiss={() => setOpen(1)} label="日期">
            <button>确定</button>
          </Overlay>
        </Overlay>
      </main>
    </div>
  );
}

const press = (text: string) => {
  const button = dom.getByText(text);
  // `fireEvent.click` doesn't move the focus as a real click does, and the tests expect it to
  // return to the pressed button.
  button.focus();
  fireEvent.click(button);
};
const back = () => {
  let isHandled = false;
  act(() => void (isHandled = pressBackOnOverlay()));
  return isHandled;
};
const isReachable = (text: string) => dom.getByText(text).closest("[inert]") === null;

it("makes the content beneath inert, closes with the back key and restores the focus", () => {
  render(<Page />);
  press("客户");
  expect(document.activeElement?.getAttribute("aria-label")).toBe("操作");
  press("选择日期");
  expect(["客户", "选择日期", "确定"].map(isReachable)).toEqual([false, false, true]);

  expect(back()).toBe(true);
  expect(["客户", "选择日期", "确定"].map(isReachable)).toEqual([false, true, false]);
  expect(document.activeElement?.textContent).toBe("选择日期");
  back();
  expect(isReachable("客户")).toBe(true);
  expect(document.activeElement?.textContent).toBe("客户");
  expect(back()).toBe(false);
});

// The sheet stays open under the inert screen, so the key works again once the screen is
// uncovered.
it("ignores the back key while another screen covers its own", () => {
  const { rerender } = render(<Page />);
  press("客户");
  rerender(<Page covered />);
  expect(back()).toBe(false);
  rerender(<Page />);
  expect(back()).toBe(true);
});
