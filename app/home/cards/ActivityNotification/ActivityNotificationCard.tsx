import type { CardFactory } from "@/home/engine/CardFactory";

export const ActivityNotificationCard: CardFactory = () => () => null;
