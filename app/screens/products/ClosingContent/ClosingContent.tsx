import { type ReactNode, useEffect, useEffectEvent } from "react";

interface Props {
  /** Called once, to close the screen. */
  onShown: () => void;
  children?: ReactNode;
}

/** Shown in place of content that doesn't exist any more, before the screen closes by itself. */
export function ClosingContent({ onShown, children }: Props) {
  const start = useEffectEvent(onShown);
  useEffect(() => start(), []);
  return children;
}
