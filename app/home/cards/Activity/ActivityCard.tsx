import type { CardFactory } from "@/home/engine/CardFactory";

export const ActivityCard: CardFactory = () => () => null;
