import type { CardFactory } from "@/home/engine/CardFactory";

export const GridCard: CardFactory = () => () => null;
