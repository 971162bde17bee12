import { getCardFactory } from "@/home/cards/getCardFactory";
import type { TemplateComponent, TemplateScreen } from "@/store/TemplateConfig";
import { cardConfig } from "../engine/CardConfig";
import type { CardPage } from "../engine/CardPage";
import type { ScreenComps } from "./ScreenComps";
import { withErrorBoundary } from "./withErrorBoundary";

const kindOf = ({ name }: TemplateComponent) => name.toLowerCase();

const slots = {
  TopComp: ["searchbar", "servicesearch"],
  TopInnerComp: ["profile"],
  ParallaxComp: ["feed", "train"],
};
const slotKinds = Object.values(slots).flat();

/** Makes a page's cards, once for each time that the page is loaded. Of the cards for one slot the first has it. */
export function buildScreenComps({ components }: TemplateScreen, page: CardPage): ScreenComps {
  const make = (component: TemplateComponent | undefined) => {
    const card = component && getCardFactory(kindOf(component))?.(cardConfig(component), page);
    return card && withErrorBoundary(card);
  };
  const firstOf = (kinds: string[]) => make(components.find((component) => kinds.includes(kindOf(component))));
  return {
    bodyComps: components
      .filter((component) => !slotKinds.includes(kindOf(component)))
      .map(make)
      .filter((card) => card !== undefined),
    TopComp: firstOf(slots.TopComp),
    TopInnerComp: firstOf(slots.TopInnerComp),
    ParallaxComp: firstOf(slots.ParallaxComp),
  };
}
