import { theme } from "@/common/theme";
import { DashBoard, type DashBoardProps } from "../DashBoard/DashBoard";
import { GaugeTexts } from "../DashBoard/GaugeTexts";

interface TargetDasboardProps extends Pick<DashBoardProps, "width" | "height" | "boardWidth" | "innerRadius" | "fullDuration"> {
  title?: string;
  data?: { goal: string | number; done: string | number; percentNum: number };
}

const { sub: small, main } = theme.fontSize;
const nothing = { goal: "-", done: "-", percentNum: 0 };

/** A gauge that shows how much of a goal is reached: the rate and the amount in the ring, the goal below them. */
export function TargetDasboard({
  width = 200,
  height = 200,
  innerRadius = 60,
  title = "--",
  data = nothing,
  ...gauge
}: TargetDasboardProps) {
  const { goal, done, percentNum } = data;
  const x = width / 2;
  const upper = width / 2 - innerRadius / 2;
  const lower = width / 2 + innerRadius - small / 2;
  const pair = (first: string, second: string | number, top: number) => [
    { text: first, x, y: top + small / 2, fontSize: small },
    { text: String(second), x, y: top + small + 4 + main / 2, fontSize: main },
  ];
  return (
    <svg width={width} height={height} role="img" aria-label={`${title}${goal}，完成${done}，完成率${percentNum}%`}>
      <GaugeTexts texts={[...pair(`完成率${percentNum}%`, done, upper), ...pair(title, goal, lower)]}>
        <DashBoard {...gauge} width={width} innerRadius={innerRadius} percentNum={percentNum} />
      </GaugeTexts>
    </svg>
  );
}
