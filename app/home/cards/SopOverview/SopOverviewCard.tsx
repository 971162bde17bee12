import type { CardFactory } from "@/home/engine/CardFactory";

export const SopOverviewCard: CardFactory = () => () => null;
