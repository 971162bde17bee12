import type { PointerEvent } from "react";
import { BaseTouchable, type BaseTouchableProps } from "./BaseTouchable";
import { listenForRelease } from "./listenForRelease";

interface Props extends Omit<BaseTouchableProps, "onPress" | "onPointerDown" | "onLongPress"> {
  onHold: (event: PointerEvent) => void;
  onRelease: () => void;
  /** Let go where it was held, however long that took. A finger that scrolled or wandered off presses nothing. */
  onPress: (event: MouseEvent) => void;
}

/** Can be held for as long as somebody likes. */
export function HeldTouchable({ onHold, onRelease, onPress, ...others }: Props) {
  const hold = (event: PointerEvent) => {
    if (event.button !== 0) return;
    onHold(event);
    listenForRelease(event, (end, isThere) => {
      onRelease();
      if (isThere) onPress(end);
    });
  };
  return (
    <BaseTouchable
      {...others}
      onPointerDown={hold}
      // The menu that a phone opens for what is held would end the touch.
      onContextMenu={(event) => event.preventDefault()}
      // Only a keyboard's press is still to be told: a finger's has been, and a long one never clicks.
      onPress={({ detail, nativeEvent }) => detail === 0 && onPress(nativeEvent)}
    />
  );
}
