import type { CardFactory } from "@/home/engine/CardFactory";

export const InsuranceServiceCard: CardFactory = () => () => null;
