import type { CardFactory } from "@/home/engine/CardFactory";

export const CubeCard: CardFactory = () => () => null;
