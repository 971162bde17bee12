/*
 * Draws the dashboard and its percentage in one SVG. The defaults below size only the SVG and the
 * text, because `DashBoard` receives the caller's properties unchanged.
 */
import { theme } from "@/common/theme";
import { DashBoard, type DashBoardProps } from "../DashBoard/DashBoard";
import { GaugeTexts } from "../DashBoard/GaugeTexts";

/** A `DashBoard` with its percentage in the middle. */
export function BeatDasboard(props: DashBoardProps) {
  const { width = 200, height = 200, percentNum = 0 } = props;
  return (
    <svg width={width} height={height} role="img" aria-label={`${percentNum}%`}>
      <GaugeTexts texts={[{ text: `${percentNum}%`, x: width / 2, y: width / 2, fontSize: theme.fontSize.huge }]}>
        <DashBoard {...props} />
      </GaugeTexts>
    </svg>
  );
}
