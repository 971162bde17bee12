import { useImperativeHandle, useState, type Ref } from "react";
import { BaseTouchable, type BaseTouchableProps } from "../baseControls/BaseTouchable";

export interface DisabledTouchable {
  /** Whether the area takes presses. */
  enable(isEnabled: boolean): void;
}

interface DisabledTouchableOpacityProps extends Omit<BaseTouchableProps, "ref" | "disabled"> {
  ref?: Ref<DisabledTouchable>;
}

/** Its owner switches it off and on, for example while a save is under way. */
export function DisabledTouchableOpacity({ ref, ...others }: DisabledTouchableOpacityProps) {
  const [isEnabled, setIsEnabled] = useState(true);
  useImperativeHandle(ref, () => ({ enable: setIsEnabled }), []);
  return <BaseTouchable activeOpacity={0.8} {...others} disabled={!isEnabled} />;
}
