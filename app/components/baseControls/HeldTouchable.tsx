import type { PointerEvent } from "react";
import { BaseTouchable, type BaseTouchableProps } from "./BaseTouchable";
import { listenForRelease } from "./listenForRelease";

interface Props extends Omit<BaseTouchableProps, "onPress" | "onPointerDown" | "onLongPress"> {
  onHold: (event: PointerEvent) => void;
  onRelease: () => void;
  /** Called if the finger is lifted on the button, even after a long time. Scrolling or moving away doesn't count. */
  onPress: (event: MouseEvent) => void;
}

/** A button that reports when it is pressed down and when it is released. */
export function HeldTouchable({ onHold, onRelease, onPress, ...others }: Props) {
  const hold = (event: PointerEvent) => {
    if (event.button !== 0) return;
    onHold(event);
    listenForRelease(event, (end, isOnElement) => {
      onRelease();
      if (isOnElement) onPress(end);
    });
  };
  return (
    <BaseTouchable
      {...others}
      onPointerDown={hold}
      // A phone's context menu would end the touch.
      onContextMenu={(event) => event.preventDefault()}
      // Only reports presses by the keyboard. Those by a finger have been reported on release, because a long one causes no click.
      onPress={({ detail, nativeEvent }) => detail === 0 && onPress(nativeEvent)}
    />
  );
}
