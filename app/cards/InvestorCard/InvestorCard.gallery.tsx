/*
 * Samples of the participant card, grouped by its type: full records, overlong texts and records
 * with little more than ids. The last sample needs no item, because that type brings its own
 * texts.
 */
import { InvestorCard } from "./InvestorCard";
import { InvestorCardTypes } from "./InvestorCardTypes";

const { INVESTOR, INNER_APPLY, OUTER_APPLY, OUTER_APPLY_LIST } = InvestorCardTypes;

const signup = {
  id: 1,
  customerId: 1001,
  customerName: "王建国",
  customerMobile: "13800136627",
  signupTime: "2026-12-12 09:30:00",
  activityStatus: 3,
  activityStatusStr: "待审核",
};
/**
 * Status 5 gives a green flag, here with a longer text beside a name that competes for the same
 * space.
 */
const wordy = { ...signup, customerName: "阿卜杜热合曼·买买提艾力·吐尔逊江", activityStatus: 5, activityStatusStr: "已通过报名" };
/**
 * Name, phone, time and status are all missing, so "-" takes their places and the flag is grey.
 */
const nobody = { id: 2, customerId: 1002 };

const adviser = { outsideAdvisorId: 5, outsideAdvisorName: "林晓雯", outsideAdvisorPhone: "13900139000", outsideAdvisorCusCount: 12 };

export default {
  自己的客户: (
    <>
      <InvestorCard type={INNER_APPLY} item={signup} />
      <InvestorCard type={INNER_APPLY} item={wordy} />
      <InvestorCard type={INNER_APPLY} item={nobody} />
    </>
  ),
  外部顾问: (
    <>
      <InvestorCard type={OUTER_APPLY} item={adviser} />
      <InvestorCard type={OUTER_APPLY} item={{ outsideAdvisorId: 6 }} />
    </>
  ),
  外部顾问的客户: (
    <>
      <InvestorCard type={OUTER_APPLY_LIST} item={{ ...signup, activityStatus: 4 }} />
      <InvestorCard type={OUTER_APPLY_LIST} item={wordy} />
      <InvestorCard type={OUTER_APPLY_LIST} item={nobody} />
    </>
  ),
  示例: <InvestorCard type={INVESTOR} />,
};
