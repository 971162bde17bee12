/*
 * Configures the shared fee card for a single amount under its own title.
 */
import { api } from "@/common";
import { feeCard } from "../parts/feeCard";

export const InsuranceFeeOverviewCard = feeCard({
  title: "保险咨询服务费",
  load: () => api.getInsCommissionByAdvisor(),
  figures: { 本月应结: "commissionAmount" },
});
