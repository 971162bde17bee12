import { gradientColors } from "@/common";
import { PieTheme } from "@/components/Pie/PieTheme";

const { colors } = PieTheme;

/** Returns the colour of the category at this position of a plan, for its slice and its tab. */
export const categoryColor = (index: number): string => colors[index % colors.length]!;

const STEPS = 100;

/** For each category, the colours through which the underline of the tabs fades on its way to the next tab. */
export const underlineColors = colors.map((color, index) => gradientColors(color, categoryColor(index + 1), STEPS));
