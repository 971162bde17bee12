import { compact } from "@/common/compact";
import { THEME_LIGHT } from "@/common/themeLight";

const { width, margin } = compact.screen;
const { border } = THEME_LIGHT.color.common;

/** Below a row: as wide as the screen, or within its margins. The home pages' lines are lighter. */
export function renderLine(full: boolean, home: boolean, key = "key") {
  const indent = full ? 0 : margin.left;
  // As a border it is drawn at any height; the background of so low a box gets lost between two pixels.
  const borderTop = `${compact.common.border}px solid ${home ? border.home : border.my}`;
  return <div key={key} style={{ width: width - 2 * indent, marginLeft: indent, borderTop }} />;
}
