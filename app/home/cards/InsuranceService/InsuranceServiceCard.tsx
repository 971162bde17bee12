/*
 * Builds the insurance card with familyCard, passing a length that depends on the CSS variable
 * --unit.
 */
import { familyCard } from "../services/familyCard";
import { insurance } from "../services/insurance";

export const InsuranceServiceCard = familyCard(insurance, "calc(152px + 240 * var(--unit))");
