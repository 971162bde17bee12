import type { ComponentType, ReactElement, ReactNode, Ref } from "react";
import type { CardConfig } from "./CardConfig";
import type { CardPage } from "./CardPage";

/** The methods that a page can call on its cards. Cards without data of their own have none. */
export interface CardHandle {
  /** Loads the card's data again. Never rejects. */
  refresh(): Promise<unknown>;
}

export interface CardProps {
  ref?: Ref<CardHandle>;
}

/** The props of a card that contains the page's other cards as its header, and scrolls them. */
export interface ParallaxCardProps extends CardProps {
  children?: ReactNode;
  /** A `PullToRefresh` without content, into which the card puts everything that scrolls. */
  refreshControl?: ReactElement<{ children?: ReactNode }>;
}

export type Card = ComponentType<CardProps>;
export type ParallaxCard = ComponentType<ParallaxCardProps>;

/** Creates a card for a page. Called once for each entry of the page's configuration, not at every render. */
export type CardFactory = (config: CardConfig, page: CardPage) => Card;
export type ParallaxCardFactory = (config: CardConfig, page: CardPage) => ParallaxCard;
