import { useState, type ReactNode } from "react";
import { HeldTouchable } from "../baseControls/HeldTouchable";
import { Burst, type Anchor } from "./Burst";

interface BangProps {
  layout: Anchor;
  onPressIn?: () => void;
  onPressOut?: () => void;
  onPress?: (event: MouseEvent) => void;
  onBangEnd?: () => void;
  /** What is held. */
  children?: ReactNode;
}

/** Cheers for as long as it is held: icons fly out of it, and a number counts them. */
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
      <HeldTouchable onHold={hold} onRelease={release} onPress={(event) => onPress?.(event)}>
        {children}
      </HeldTouchable>
    </Burst>
  );
}
