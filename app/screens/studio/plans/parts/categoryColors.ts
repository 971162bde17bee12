import { gradientColors } from "@/common";
import { PieTheme } from "@/components/Pie/PieTheme";

const { colors } = PieTheme;

/** Of a plan's category at this position, in the pie and on its tab. */
export const categoryColor = (index: number): string => colors[index % colors.length]!;

const STEPS = 100;

/** What the underline of the tabs goes through on its way from one category to the next. */
export const underlineColors = colors.map((color, index) => gradientColors(color, categoryColor(index + 1), STEPS));
