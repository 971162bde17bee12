import type { ComponentType, ReactElement, ReactNode, Ref } from "react";
import type { CardConfig } from "./CardConfig";
import type { CardPage } from "./CardPage";

/** What a page can ask of a card. A card without data of its own offers nothing. */
export interface CardHandle {
  /** Loads the card's data again. Never rejects. */
  refresh(): Promise<unknown>;
}

export interface CardProps {
  ref?: Ref<CardHandle>;
}

/** A card that has the page's other cards for its head, and scrolls them. */
export interface ParallaxCardProps extends CardProps {
  children?: ReactNode;
  /** A `PullToRefresh` without content. */
  refreshControl?: ReactElement<{ children?: ReactNode }>;
}

export type Card = ComponentType<CardProps>;
export type ParallaxCard = ComponentType<ParallaxCardProps>;

/** Makes a card for one page. It runs once for each entry of the page's description, never while drawing. */
export type CardFactory = (config: CardConfig, page: CardPage) => Card;
export type ParallaxCardFactory = (config: CardConfig, page: CardPage) => ParallaxCard;
