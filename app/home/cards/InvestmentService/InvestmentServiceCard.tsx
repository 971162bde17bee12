/*
 * Builds the investment card with familyCard, passing a fixed length of 290px.
 */
import { familyCard } from "../services/familyCard";
import { investment } from "../services/investment";

export const InvestmentServiceCard = familyCard(investment, "290px");
