import { BaseTouchable, type BaseTouchableProps } from "../baseControls/BaseTouchable";

/** A button without visual feedback, which also accepts quick repeated presses. */
export function SButton(props: BaseTouchableProps) {
  return <BaseTouchable activeOpacity={1} debounceMillisecond={0} {...props} />;
}
