import type { businessCard as calls } from "@/net/calls/businessCard";
import { visitorsOf } from "../figures/visits";
import { answersFor } from "./answersFor";

export const businessCard = answersFor<typeof calls>({
  getMarketingInvestorCount: (_sent, { state, adviser }) => visitorsOf(state, adviser.id).length,
});
