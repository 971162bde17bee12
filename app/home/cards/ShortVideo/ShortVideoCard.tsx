import type { CardFactory } from "@/home/engine/CardFactory";

export const ShortVideoCard: CardFactory = () => () => null;
