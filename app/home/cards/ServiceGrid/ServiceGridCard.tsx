import type { CardFactory } from "@/home/engine/CardFactory";

export const ServiceGridCard: CardFactory = () => () => null;
