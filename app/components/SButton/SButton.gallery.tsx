/*
 * Shows a full-width button that keeps its look when pressed.
 */
import { SButton } from "./SButton";

export default {
  按下时没有变化: <SButton style={{ width: "100%", padding: 14, background: "#fff", textAlign: "center" }}>团队业绩</SButton>,
};
