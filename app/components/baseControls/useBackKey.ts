import { useEffect, useEffectEvent } from "react";
import { addTopLayer } from "@/native/topLayers";

/** For a popup above all screens: while it is open the back key closes it, and so does a sign-out. */
export function useBackKey(isOpen: boolean, onPress: (() => void) | undefined): void {
  const press = useEffectEvent(() => onPress?.());
  useEffect(() => (isOpen ? addTopLayer({ cancel: () => press() }) : undefined), [isOpen]);
}
