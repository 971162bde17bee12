import type { CardFactory } from "@/home/engine/CardFactory";

export const MediaCard: CardFactory = () => () => null;
