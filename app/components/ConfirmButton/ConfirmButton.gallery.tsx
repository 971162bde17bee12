/*
 * Shows the button in both states side by side, to compare their colors.
 */
import { ConfirmButton } from "./ConfirmButton";

const row = { display: "flex", justifyContent: "center", gap: 16, padding: 12 };

export default {
  可用与不可用: (
    <div style={row}>
      <ConfirmButton enable title="确认" />
      <ConfirmButton enable={false} title="确认" />
    </div>
  ),
};
