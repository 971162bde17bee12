/*
 * Shows the growing input with a text of two lines and empty with a placeholder; it keeps its own
 * text, so the callbacks do nothing.
 */
import { MultiTextInput } from "./MultiTextInput";

const copy = "稳盈三号今日开放预约，期限180天，100万元起投。\n额度有限，欢迎随时联系我了解详情。";
const look = { width: "100%", minHeight: 80, padding: 14, background: "#fff", lineHeight: 1.5 };

export default {
  "营销文案，随内容变高": <MultiTextInput allowAutoHeight defaultValue={copy} aria-label="营销文案" style={look} onChangeText={() => {}} />,
  空着: <MultiTextInput allowAutoHeight defaultValue="" placeholder="写几句推荐语" style={look} onChangeText={() => {}} />,
};
