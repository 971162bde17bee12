import type { CardFactory } from "@/home/engine/CardFactory";

export const ADShowCard: CardFactory = () => () => null;
