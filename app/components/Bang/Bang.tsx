import { useState, type ReactNode } from "react";
import { HeldTouchable } from "../baseControls/HeldTouchable";
import { Burst, type Anchor } from "./Burst";

interface BangProps {
  layout: Anchor;
  onPressIn?: () => void;
  onPressOut?: () => void;
  onPress?: (event: MouseEvent) => void;
  onBangEnd?: () => void;
  /** The content that the user presses and holds. */
  children?: ReactNode;
}

/** A button from which icons fly while it is held. A number counts the waves of icons. */
export function Bang({ layout, onPressIn, onPressOut, onPress, onBangEnd, children }: BangProps) {
  const [isHeld, setIsHeld] = useState(false);
  const hold = () => {
    onPressIn?.();
    setIsHeld(true);
  };
  const release = () => {
    onPressOut?.();
    setIsHeld(false);
  };
  return (
    <Burst layout={layout} isFiring={isHeld} onEnd={onBangEnd}>
      <HeldTouchable onPressIn={hold} onPressOut={release} onPress={(event) => onPress?.(event)}>
        {children}
      </HeldTouchable>
    </Burst>
  );
}
