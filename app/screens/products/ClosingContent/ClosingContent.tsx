import { type ReactNode, useEffect, useEffectEvent } from "react";

interface Props {
  /** Starts closing the screen. */
  onShown: () => void;
  children?: ReactNode;
}

/** Takes the place of content that doesn't exist any more, on a screen that closes by itself. */
export function ClosingContent({ onShown, children }: Props) {
  const start = useEffectEvent(onShown);
  useEffect(() => start(), []);
  return children;
}
