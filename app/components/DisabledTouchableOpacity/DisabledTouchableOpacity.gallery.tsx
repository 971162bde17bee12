import { DisabledTouchableOpacity } from "./DisabledTouchableOpacity";

const link = { width: "100%", padding: 14, background: "#fff", color: "var(--color-primary)", textAlign: "center" } as const;

export default {
  文字按钮: <DisabledTouchableOpacity style={link}>隐藏这位客户</DisabledTouchableOpacity>,
};
