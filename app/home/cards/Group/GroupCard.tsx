import type { CardFactory } from "@/home/engine/CardFactory";

export const GroupCard: CardFactory = () => () => null;
