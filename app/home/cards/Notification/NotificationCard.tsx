import type { CardFactory } from "@/home/engine/CardFactory";

export const NotificationCard: CardFactory = () => () => null;
