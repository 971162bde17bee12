import { useId } from "react";

/** The needle. Without rotation it points to the lower left, where the scale begins. */
export function DashBoardPointer({ innerRadius, rotate }: { innerRadius: number; rotate: number }) {
  const id = useId();
  const half = innerRadius / 2;
  return (
    <g transform={`rotate(${rotate})`}>
      <linearGradient id={id} gradientUnits="userSpaceOnUse" x1={8} y1={-8} x2={2 - half} y2={half - 2}>
        <stop stopColor="#fff" stopOpacity={0} />
        <stop offset={1} stopColor="#fff" stopOpacity={0.9} />
      </linearGradient>
      <path d={`M${2 - half},${half + 2}L${-2 - half},${half - 2}L0,-8L8,0Z`} fill={`url(#${id})`} />
    </g>
  );
}
