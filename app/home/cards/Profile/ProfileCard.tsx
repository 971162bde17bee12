import type { CardFactory } from "@/home/engine/CardFactory";

export const ProfileCard: CardFactory = () => () => null;
