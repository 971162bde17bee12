import type { CardFactory } from "@/home/engine/CardFactory";

export const NewsCard: CardFactory = () => () => null;
