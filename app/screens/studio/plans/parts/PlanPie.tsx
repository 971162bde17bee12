import type { Ref } from "react";
import { Pie, type PieHandle } from "@/components/Pie/Pie";
import type { PieSlice } from "@/components/Pie/pieLayout";
import { display } from "@/native/display";

interface PlanPieProps {
  ref: Ref<PieHandle>;
  slices: readonly PieSlice[];
}

/** A pie chart of a plan's categories, as wide as the screen. */
export const PlanPie = ({ ref, slices }: PlanPieProps) => (
  <Pie ref={ref} data={slices} style={{ width: display.width, height: 214, background: "#fff" }} radius={80} innerRadius={10} />
);
