import type { Card, ParallaxCard } from "../engine/CardFactory";

/** The cards of a page, by where they stand. */
export interface ScreenComps {
  bodyComps: Card[];
  /** Stays above all that scrolls. */
  TopComp?: Card;
  /** Lies behind the first of the body. */
  TopInnerComp?: Card;
  /** Has the rest of the page for its head. */
  ParallaxComp?: ParallaxCard;
}
