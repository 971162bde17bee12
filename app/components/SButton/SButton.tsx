import { BaseTouchable, type BaseTouchableProps } from "../baseControls/BaseTouchable";

/** A press target that shows nothing of the press and lets every press through. */
export function SButton(props: BaseTouchableProps) {
  return <BaseTouchable activeOpacity={1} debounceMillisecond={0} {...props} />;
}
