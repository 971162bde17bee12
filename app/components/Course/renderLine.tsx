import { compact } from "@/common/compact";
import { THEME_LIGHT } from "@/common/themeLight";

const { width, margin } = compact.screen;

/** Below a row, within the screen's margins. */
export function renderLine() {
  // As a border it is drawn at any height; the background of so low a box gets lost between two pixels.
  const borderTop = `${compact.common.border}px solid ${THEME_LIGHT.color.common.border.home}`;
  return <div style={{ width: width - 2 * margin.left, marginLeft: margin.left, borderTop }} />;
}
