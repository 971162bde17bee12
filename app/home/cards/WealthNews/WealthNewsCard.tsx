import type { CardFactory } from "@/home/engine/CardFactory";

export const WealthNewsCard: CardFactory = () => () => null;
