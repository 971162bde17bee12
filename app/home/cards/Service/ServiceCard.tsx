import type { CardFactory } from "@/home/engine/CardFactory";

export const ServiceCard: CardFactory = () => () => null;
