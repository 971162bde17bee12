/** The controls that form rows and screens build on, in one import. */
export { Accordion } from "./baseControls/Accordion";
export { BaseTextInput } from "./baseControls/BaseTextInput";
export { BaseTouchable } from "./baseControls/BaseTouchable";
export { Collapsible } from "./baseControls/Collapsible";
export { Slider } from "./baseControls/Slider";
export { Switch } from "./baseControls/Switch";
export { WheelSheet } from "./baseControls/WheelSheet";
