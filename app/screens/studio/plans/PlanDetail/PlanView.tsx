import { type ReactNode, useRef } from "react";
import { risksOf } from "@/cards/Strategy/risksOf";
import { asArray, asString } from "@/common";
import type { PieHandle } from "@/components/Pie/Pie";
import type { AssetsPlan, PlanProduct } from "@/net/records/AssetsPlan";
import { ParallaxList, ParallaxScrollTabView, Setting, Tag } from "@/uiKit";
import { underlineColors } from "../parts/categoryColors";
import { CategoryLabel } from "../parts/CategoryLabel";
import { PlanPie } from "../parts/PlanPie";
import styles from "./PlanView.module.css";

interface PlanViewProps {
  plan: AssetsPlan;
  showsAmounts?: boolean;
  /** Without it, the products can't be pressed. */
  onOpenProduct?: (product: PlanProduct) => void;
}

/** Shows a plan's categories in a pie, and the products of each category on a tab. */
export function PlanView({ plan, showsAmounts = false, onOpenProduct }: PlanViewProps) {
  const pie = useRef<PieHandle>(null);
  const categories = asArray(plan.categoryList);
  const slices = categories.map(({ categoryName: name, ratio }) => ({ name, number: Number(ratio) }));
  return (
    <ParallaxScrollTabView
      // Opens the first tab again after the categories have changed.
      key={slices.map(({ name }) => name).join()}
      renderHeaderItem={
        <PlanHead plan={plan}>
          <PlanPie ref={pie} slices={slices} />
        </PlanHead>
      }
      lineColors={underlineColors}
      onChangeTab={({ i }) => pie.current?.selectItem(i)}
    >
      {categories.map(({ categoryName, ratio, productList }, index) => (
        <ParallaxList
          key={index}
          tabLabel={<CategoryLabel name={categoryName} ratio={ratio} index={index} />}
          passData={asArray(productList)}
          loadMore={false}
          renderItem={(product) => (
            <ProductRow product={product} showsAmount={showsAmounts} onPress={onOpenProduct && (() => onOpenProduct(product))} />
          )}
          empty={{ title: "暂无相关产品" }}
        />
      ))}
    </ParallaxScrollTabView>
  );
}

function PlanHead({ plan, children }: { plan: AssetsPlan; children: ReactNode }) {
  const risks = risksOf(plan);
  return (
    <div className={styles.head}>
      <h2>{asString(plan.name) || "-"}</h2>
      <p>{asString(plan.introduction)}</p>
      {risks.length > 0 && (
        <div className={styles.risks}>
          {risks.map((risk) => (
            <Tag key={risk} name={risk} />
          ))}
        </div>
      )}
      {children}
    </div>
  );
}

interface ProductRowProps {
  product: PlanProduct;
  showsAmount: boolean;
  onPress?: () => void;
}

function ProductRow({ product: { productName: name, amount, currencyStr }, showsAmount, onPress }: ProductRowProps) {
  const sum = showsAmount ? { value: amount, unit: currencyStr } : {};
  return <Setting type="button" item={{ name, ...sum }} indicator={{ visible: Boolean(onPress) }} onPress={onPress} />;
}
