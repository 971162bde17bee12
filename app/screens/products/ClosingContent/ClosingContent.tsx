import { type ReactNode, useEffect, useEffectEvent } from "react";

interface Props {
  /** Called once after the content has appeared. It must close the screen. */
  onShown: () => void;
  children?: ReactNode;
}

/** Replaces content that no longer exists, until the screen closes automatically. */
export function ClosingContent({ onShown, children }: Props) {
  const start = useEffectEvent(onShown);
  useEffect(() => start(), []);
  return children;
}
