import type { CardFactory } from "@/home/engine/CardFactory";

export const InvestmentServiceCard: CardFactory = () => () => null;
