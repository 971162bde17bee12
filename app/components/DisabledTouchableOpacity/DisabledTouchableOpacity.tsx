import { useImperativeHandle, useState, type Ref } from "react";
import { BaseTouchable, type BaseTouchableProps } from "../baseControls/BaseTouchable";

export interface DisabledTouchable {
  enable(isEnabled: boolean): void;
}

interface DisabledTouchableOpacityProps extends Omit<BaseTouchableProps, "ref" | "disabled"> {
  ref?: Ref<DisabledTouchable>;
}

/** A pressable area that its parent can disable through the handle, for example during a save. */
export function DisabledTouchableOpacity({ ref, ...others }: DisabledTouchableOpacityProps) {
  const [isEnabled, setIsEnabled] = useState(true);
  useImperativeHandle(ref, () => ({ enable: setIsEnabled }), []);
  return <BaseTouchable activeOpacity={0.8} {...others} disabled={!isEnabled} />;
}
