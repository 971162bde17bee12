import type { CardFactory } from "@/home/engine/CardFactory";

export const LiveShowCard: CardFactory = () => () => null;
