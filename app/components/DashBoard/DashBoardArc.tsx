import { arc } from "d3-shape";

interface DashBoardArcProps {
  innerRadius: number;
  boardWidth: number;
  /** Both angles are in radians, clockwise from the top. */
  startAngle: number;
  endAngle: number;
  fill: string;
}

export function DashBoardArc({ innerRadius, boardWidth, startAngle, endAngle, fill }: DashBoardArcProps) {
  const outline = arc()({ innerRadius, outerRadius: innerRadius + boardWidth, startAngle, endAngle });
  return <path d={outline ?? undefined} fill={fill} />;
}
