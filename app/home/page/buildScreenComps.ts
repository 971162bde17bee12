import { getCardFactory } from "@/home/cards/getCardFactory";
import type { TemplateComponent, TemplateScreen } from "@/store/TemplateConfig";
import { cardConfig } from "../engine/CardConfig";
import type { Card, ParallaxCard } from "../engine/CardFactory";
import type { CardPage } from "../engine/CardPage";
import { withErrorBoundary } from "./withErrorBoundary";

/** The cards of a page, by position. */
export interface ScreenComps {
  bodyComps: Card[];
  /** Stays at the top while the others scroll. */
  TopComp?: Card;
  /** True if `TopComp` is the header of the services. */
  hasServiceHeader?: boolean;
  /** The first card of `bodyComps` overlaps its lower part. */
  TopInnerComp?: Card;
  /** Contains `TopInnerComp` and `bodyComps` as its header. */
  ParallaxComp?: ParallaxCard;
}

const kindOf = ({ name }: TemplateComponent) => name.toLowerCase();

const slots = {
  TopComp: ["searchbar", "servicesearch"],
  TopInnerComp: ["profile"],
  ParallaxComp: ["feed", "train"],
};
const slotKinds = Object.values(slots).flat();

/** Creates the cards of a page. If several cards belong to the same slot, only the first one is used. */
export function buildScreenComps({ components }: TemplateScreen, page: CardPage): ScreenComps {
  const make = (component: TemplateComponent | undefined) => {
    const card = component && getCardFactory(kindOf(component))?.(cardConfig(component), page);
    return card && withErrorBoundary(card);
  };
  const find = (kinds: string[]) => components.find((component) => kinds.includes(kindOf(component)));
  const top = find(slots.TopComp);
  return {
    bodyComps: components
      .filter((component) => !slotKinds.includes(kindOf(component)))
      .map(make)
      .filter((card) => card !== undefined),
    TopComp: make(top),
    hasServiceHeader: top !== undefined && kindOf(top) === "servicesearch",
    TopInnerComp: make(find(slots.TopInnerComp)),
    ParallaxComp: make(find(slots.ParallaxComp)),
  };
}
