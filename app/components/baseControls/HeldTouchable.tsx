import type { PointerEvent } from "react";
import { BaseTouchable, type BaseTouchableProps } from "./BaseTouchable";
import { listenForRelease } from "./listenForRelease";

interface Props extends Omit<BaseTouchableProps, "onPress" | "onPointerDown" | "onLongPress"> {
  onPressIn: (event: PointerEvent) => void;
  onPressOut: () => void;
  /** Called if the finger is lifted on the button, even after a long time. Scrolling or moving away doesn't count. */
  onPress: (event: MouseEvent) => void;
}

/** A button that reports when it is pressed down and when it is released. */
export function HeldTouchable({ onPressIn, onPressOut, onPress, ...others }: Props) {
  const pressIn = (event: PointerEvent) => {
    if (event.button !== 0) return;
    onPressIn(event);
    listenForRelease(event, (end, isOnElement) => {
      onPressOut();
      if (isOnElement) onPress(end);
    });
  };
  return (
    <BaseTouchable
      {...others}
      onPointerDown={pressIn}
      // Prevents the phone's context menu, which would end the touch.
      onContextMenu={(event) => event.preventDefault()}
      // Reports only presses by the keyboard. Touches are reported when the finger is lifted, because a long touch causes no click.
      onPress={({ detail, nativeEvent }) => detail === 0 && onPress(nativeEvent)}
    />
  );
}
