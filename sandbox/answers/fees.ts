import { enumType } from "@/common/enumType";
import type { fees as calls } from "@/net/calls/fees";
import { inYuan } from "../figures/amounts";
import { feesOf, feeTotal } from "../figures/fees";
import { monthResult } from "../figures/performance";
import { monthOf } from "../figures/periods";
import type { AnswerRequest } from "../platform/AnswerRequest";
import { answersFor } from "./answersFor";

export const fees = answersFor<typeof calls>({
  getCommissionByAdvisor(_sent, request) {
    const { state, adviser } = request;
    const month = monthOf(Date.now());
    const { signAmount, performance } = monthResult(state, [adviser], month);
    const { all, paid } = feeTotal(feesNow(request));
    return {
      advisorId: adviser.id,
      statisticsMonth: month,
      signAmount: inYuan(signAmount),
      performanceAmount: inYuan(performance),
      commissionAmount: all,
      paidCommissionAmount: paid,
    };
  },

  /** The part of the fees that insurance brings. */
  getInsCommissionByAdvisor(_sent, request) {
    const insured = feesNow(request).filter(({ family }) => family === enumType.productFirstProperty.INS_SERVICE);
    const { all, paid } = feeTotal(insured);
    return { commissionAmount: all, paidRewardAmount: paid };
  },
});

const feesNow = ({ state, adviser }: AnswerRequest) => feesOf(state, { month: monthOf(Date.now()), adviserId: adviser.id });
