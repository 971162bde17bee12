import type { CardFactory } from "@/home/engine/CardFactory";

export const CarouselCard: CardFactory = () => () => null;
