import { type ReactNode, useEffect, useRef, useState } from "react";
import { image } from "@/common/image";
import { theme } from "@/common/theme";
import type { ParallaxScrollTabViewHandle } from "@/components/ParallaxScrollTabView/ParallaxScrollTabView";
import type { PieHandle } from "@/components/Pie/Pie";
import { ParallaxScrollTabView, TabPage } from "@/uiKit";
import type { DraftCategory } from "../draft/PlanDraft";
import { underlineColors } from "../parts/categoryColors";
import { CategoryLabel } from "../parts/CategoryLabel";
import { PlanPie } from "../parts/PlanPie";
import styles from "./DraftView.module.css";

interface MarkedCategory extends DraftCategory {
  /** Whether the tab shows a warning, because the products' amounts don't suit the plan's total. */
  isMarked: boolean;
}

interface Props {
  categories: readonly MarkedCategory[];
  /** The share that no category takes yet, in percent. */
  left: number;
  /** Shown above the pie. */
  head: ReactNode;
  belowPie: ReactNode;
  renderCategory: (category: MarkedCategory, index: number) => ReactNode;
  /** Called when the warning on a tab is pressed. */
  onMark: (index: number) => void;
}

/** Shows a draft's categories: all of them in a pie, with the free share, and each on a tab of its own. */
export function DraftView({ categories, left, head, belowPie, renderCategory, onMark }: Props) {
  const pie = useRef<PieHandle>(null);
  const view = useRef<ParallaxScrollTabViewHandle>(null);
  const [open, setOpen] = useState(0);
  const last = categories.length - 1;

  const change = (index: number) => {
    setOpen(index);
    pie.current?.selectItem(index);
  };
  // Opens the new last tab after the open one has been removed.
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
          <PlanPie ref={pie} slices={[...slices, ...rest]} />
          {belowPie}
        </>
      }
      lineColors={underlineColors}
      onChangeTab={({ i }) => change(i)}
      onPressTab={(index, event) => isOnMark(event) && onMark(index)}
    >
      {categories.map((category, index) => (
        <TabPage key={index} tabLabel={<Label {...category} index={index} />}>
          {renderCategory(category, index)}
        </TabPage>
      ))}
    </ParallaxScrollTabView>
  );
}

const Label = ({ categoryName, ratio, isMarked, index }: MarkedCategory & { index: number }) => (
  <CategoryLabel name={categoryName} ratio={ratio} index={index}>
    {isMarked && <img src={image.strategy.warn} alt="产品金额未填写" className={styles.mark} />}
  </CategoryLabel>
);

/** Returns whether the warning was pressed. The warning can't be a button, because the tab around it is one. */
const isOnMark = ({ target }: { target: EventTarget }): boolean => target instanceof HTMLImageElement;
