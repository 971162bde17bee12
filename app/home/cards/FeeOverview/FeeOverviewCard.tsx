/*
 * Configures the shared fee card with two amounts from one commission request.
 */
import { api } from "@/common";
import { feeCard } from "../parts/feeCard";

export const FeeOverviewCard = feeCard({
  load: () => api.getCommissionByAdvisor(),
  figures: { 本月已结: "paidCommissionAmount", 本月应结: "commissionAmount" },
});
