import { compact } from "@/common/compact";
import { THEME_LIGHT } from "@/common/themeLight";

const { left, right } = compact.screen.margin;

/** Draws the line below a row, within the screen's margins. */
export function renderLine() {
  // Drawn as a border, because browsers may not draw the background of an element that is less than a pixel high.
  const borderTop = `${compact.common.border}px solid ${THEME_LIGHT.color.common.border.home}`;
  return <div style={{ margin: `0 ${right}px 0 ${left}px`, borderTop }} />;
}
