import type { CardFactory } from "@/home/engine/CardFactory";

export const HeadlineCard: CardFactory = () => () => null;
