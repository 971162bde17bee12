import type { CardFactory } from "@/home/engine/CardFactory";

export const SearchBarCard: CardFactory = () => () => null;
