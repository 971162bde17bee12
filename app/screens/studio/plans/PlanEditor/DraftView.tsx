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
  /** Something is wrong with its amounts. */
  isMarked: boolean;
}

interface Props {
  categories: readonly MarkedCategory[];
  /** What no category takes, in percent. */
  left: number;
  /** Above the pie. */
  head: ReactNode;
  /** Between the pie and the tabs. */
  belowPie: ReactNode;
  /** What a tab shows. */
  renderCategory: (category: MarkedCategory, index: number) => ReactNode;
  /** The mark on a tab was pressed. */
  onMark: (index: number) => void;
}

/** The categories of a draft: a pie with what is still free, and a tab for each. */
export function DraftView({ categories, left, head, belowPie, renderCategory, onMark }: Props) {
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

/** A tab is a button, which can't hold another one. */
const isOnMark = ({ target }: { target: EventTarget }): boolean => target instanceof HTMLImageElement;
