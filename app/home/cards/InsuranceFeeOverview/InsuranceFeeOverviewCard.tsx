import type { CardFactory } from "@/home/engine/CardFactory";

export const InsuranceFeeOverviewCard: CardFactory = () => () => null;
