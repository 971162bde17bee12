import { v2, type GatewayPaging, type WithToken } from "../call";
import type {
  ConsultBonusDetail,
  ConsultBonusRecord,
  ConsultFeeDetail,
  ConsultFeeMonth,
  ConsultFeeRecord,
  ConsultFees,
  FeeOverview,
} from "../records/ConsultFee";
import type { DateValue } from "../records/DateValue";
import type { Id } from "../records/Id";

const defaults = { start: "1", limit: "10" };

interface InsuranceFeeOverview {
  commissionAmount?: number;
  paidRewardAmount?: number;
}

interface MonthQuery extends GatewayPaging {
  statisticsMonth: DateValue;
  /** 1 payable, 2 paid. */
  paid: number;
}

/** Consulting fees and bonuses. */
export const fees = {
  getCommissionByAdvisor: v2<WithToken, FeeOverview>("sop", "sop.commission.getCommissionByAdvisor"),
  getInsCommissionByAdvisor: v2<WithToken, InsuranceFeeOverview>("sop", "sop.commission.getInsCommissionByAdvisor"),
  getCommissionList: v2<GatewayPaging, ConsultFees<ConsultFeeMonth>>("sop", "kro.commission.list", { defaults }),
  getCommissionDetailList: v2<MonthQuery, ConsultFees<ConsultFeeRecord>>("sop", "kro.commission.detailList", { defaults }),
  getComissionDetail: v2<{ id: Id } & GatewayPaging, ConsultFeeDetail>("sop", "kro.commission.detail", { defaults }),
  getEmpDetailList: v2<MonthQuery, ConsultFees<ConsultBonusRecord>>("sop", "kro.commission.empDetailList", { defaults }),
  getRewardDetail: v2<{ rewardNo: string } & GatewayPaging, ConsultBonusDetail>("sop", "kro.commission.rewardDetail", { defaults }),
};
