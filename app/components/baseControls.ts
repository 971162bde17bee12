/** The basic controls for form rows and screens, in one import. */
export { Collapse as Accordion } from "antd-mobile";
export { BaseTextInput } from "./baseControls/BaseTextInput";
export { BaseTouchable } from "./baseControls/BaseTouchable";
export { Collapsible } from "./baseControls/Collapsible";
export { Slider } from "./baseControls/Slider";
export { Switch } from "./baseControls/Switch";
export { WheelSheet } from "./baseControls/WheelSheet";
