import type { CardFactory } from "@/home/engine/CardFactory";

export const TransactionServiceCard: CardFactory = () => () => null;
