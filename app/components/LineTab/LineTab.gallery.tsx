/*
 * Shows three options with the first, whose value is 0, selected.
 */
import { LineTab } from "./LineTab";

const texts = ["访客人数", "分享次数", "转发次数"];

export default { 三项统计: <LineTab options={texts.map((text, value) => ({ text, value }))} value={0} /> };
