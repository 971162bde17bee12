import type { CardFactory } from "@/home/engine/CardFactory";

export const ServiceSearchCard: CardFactory = () => () => null;
