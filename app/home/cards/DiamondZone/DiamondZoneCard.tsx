import type { CardFactory } from "@/home/engine/CardFactory";

export const DiamondZoneCard: CardFactory = () => () => null;
