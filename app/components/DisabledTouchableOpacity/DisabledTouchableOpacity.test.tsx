import { act, fireEvent, render, screen } from "@testing-library/react";
import { createRef } from "react";
import { expect, it, vi } from "vitest";
import { DisabledTouchableOpacity, type DisabledTouchable } from "./DisabledTouchableOpacity";

it("ignores presses until it is enabled again", () => {
  const onPress = vi.fn<() => void>();
  const handle = createRef<DisabledTouchable>();
  render(
    <DisabledTouchableOpacity ref={handle} onPress={onPress}>
      保存
    </DisabledTouchableOpacity>,
  );
  const enable = (isEnabled: boolean) => act(() => handle.current!.enable(isEnabled));
  const press = () => fireEvent.click(screen.getByText("保存"));
  enable(false);
  press();
  expect(onPress).not.toHaveBeenCalled();
  enable(true);
  press();
  expect(onPress).toHaveBeenCalledTimes(1);
});
