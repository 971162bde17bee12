/*
 * Checks how the `enable` property and the handle work together. The same button is rendered again
 * at each step, so what the handle has set is kept.
 */
import { act, fireEvent, render, screen } from "@testing-library/react";
import { createRef } from "react";
import { expect, it, vi } from "vitest";
import { Button, type ButtonHandle } from "./Button";

it("is disabled by its property, or by its handle if there is no property", () => {
  const onPress = vi.fn<() => void>();
  const handle = createRef<ButtonHandle>();
  const draw = (enable?: boolean) => (
    <Button ref={handle} enable={enable} onPress={onPress}>
      提交
    </Button>
  );
  const press = () => fireEvent.click(screen.getByRole("button", { name: "提交" }));

  const { rerender } = render(draw(false));
  press();
  // Changes nothing yet, but keeps the button disabled once the next render drops the property.
  act(() => handle.current!.enable(false));
  rerender(draw());
  press();
  expect(onPress).not.toHaveBeenCalled();
  rerender(draw(true));
  press();
  expect(onPress).toHaveBeenCalledTimes(1);
});
