import { useEffect, useEffectEvent } from "react";
import { takeBackKey } from "@/native/modalDialog";

/** While a popup is open the back key closes it, not the screen beneath. */
export function useBackKey(isOpen: boolean, onPress: (() => void) | undefined): void {
  const press = useEffectEvent(() => onPress?.());
  useEffect(() => (isOpen ? takeBackKey(() => press()) : undefined), [isOpen]);
}
