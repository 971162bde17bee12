/*
 * Builds a service card from the transaction definition and a CSS length.
 */
import { familyCard } from "../services/familyCard";
import { transaction } from "../services/transaction";

export const TransactionServiceCard = familyCard(transaction, "calc(152px + 240 * var(--unit))");
