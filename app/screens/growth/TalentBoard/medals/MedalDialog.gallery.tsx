/*
 * Shows the medal dialog for two tiers: index 0 has its title in the picture, index 6 as text.
 */
import { MedalDialog } from "./MedalDialog";
import { rankSort } from "./rankSort";

const place = { position: "relative", height: 500 } as const;
const dialog = (index: number) => (
  <div style={place}>
    <MedalDialog tier={rankSort[index]} onShare={() => {}} onClose={() => {}} />
  </div>
);

export default { 第一枚勋章: dialog(0), 带名称的勋章: dialog(6) };
