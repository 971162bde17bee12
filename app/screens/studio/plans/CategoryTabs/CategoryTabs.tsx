import { type ReactNode, useEffect, useRef, useState } from "react";
import { gradientColors } from "@/common/gradientColors";
import { theme } from "@/common/theme";
import type { ParallaxScrollTabViewHandle } from "@/components/ParallaxScrollTabView/ParallaxScrollTabView";
import { Pie, type PieHandle, PieTheme } from "@/components/Pie/Pie";
import { display } from "@/native/display";
import { ParallaxScrollTabView, TabPage } from "@/uiKit";
import { CategoryLabel, isOnMark, type LabelledCategory } from "./CategoryLabel";

interface Props<Category extends LabelledCategory> {
  categories: readonly Category[];
  /** What no category takes, in percent. */
  left?: number;
  /** Above the pie. */
  head?: ReactNode;
  /** Between the pie and the tabs. */
  belowPie?: ReactNode;
  /** What a tab shows. */
  renderCategory: (category: Category, index: number) => ReactNode;
  /** The mark of a category that `isMarked` was pressed. */
  onMark?: (index: number) => void;
}

const colorOf = (index: number): string => PieTheme.colors[index % PieTheme.colors.length]!;

/** The underline's colours on its way from one tab to the next. */
const lineColors = PieTheme.colors.map((color, index) => gradientColors(color, colorOf(index + 1), 100));

/** A plan's categories: a pie, and below it a tab for each, in the colours of their slices. */
export function CategoryTabs<Category extends LabelledCategory>(props: Props<Category>) {
  const { categories, left = 0, head, belowPie, renderCategory, onMark } = props;
  const pie = useRef<PieHandle>(null);
  const view = useRef<ParallaxScrollTabViewHandle>(null);
  const [open, setOpen] = useState(0);
  const last = categories.length - 1;

  const change = (index: number) => {
    setOpen(index);
    pie.current?.selectItem(index);
  };
  // The last tab was open, and is gone.
  useEffect(() => {
    if (last >= 0 && open > last) view.current?.goToPage(last);
  }, [open, last]);

  const slices = categories.map(({ categoryName: name, ratio }) => ({ name, number: Number(ratio) || 0 }));
  const rest = left > 0 ? [{ number: left, color: theme.color.divider }] : [];
  return (
    <ParallaxScrollTabView
      ref={view}
      renderHeaderItem={
        <>
          {head}
          <Pie
            ref={pie}
            style={{ width: display.width, height: 214, background: "#fff" }}
            radius={80}
            innerRadius={10}
            data={[...slices, ...rest]}
          />
          {belowPie}
        </>
      }
      lineColors={lineColors}
      tabBarStyle={{ height: 50 }}
      onChangeTab={({ i }) => change(i)}
      onPressTab={(index, event) => isOnMark(event) && onMark?.(index)}
    >
      {categories.map((category, index) => (
        <TabPage key={index} tabLabel={<CategoryLabel category={category} color={colorOf(index)} />}>
          {renderCategory(category, index)}
        </TabPage>
      ))}
    </ParallaxScrollTabView>
  );
}
