import type { CardFactory } from "@/home/engine/CardFactory";

export const FeeOverviewCard: CardFactory = () => () => null;
