/*
 * Lists the sign-ups of one adviser for one activity, with their number above the rows. The filter
 * names the API call, the adviser's kind decides which field carries the id, and a successful load
 * passes its `results` on to the header. Presses go back to the parent through two callbacks, so
 * nothing here navigates.
 */
import { useState } from "react";
import { InvestorCard, InvestorCardTypes } from "@/cards/cardLibrary";
import { api } from "@/common";
import type { User } from "@/common/User";
import type { SignupRecord } from "@/net/records/SignupRecord";
import { FlatList } from "@/uiKit";
import { Count } from "./Count";
import type { SignUpFilter } from "./signUpFilters";

interface Props {
  /** The activity's `no`. */
  acNo: string;
  adviser: User;
  filter: SignUpFilter;
  onPress: (signUp: SignupRecord) => void;
  onPressInfo: (signUp: SignupRecord) => void;
}

/** The customers whom the adviser has signed up. */
export function CustomerSignUps({ acNo, adviser: { id, independent }, filter, onPress, onPressInfo }: Props) {
  // Undefined until a load succeeds, so `Count` renders nothing at first. A failed load leaves the
  // previous total unchanged.
  const [total, setTotal] = useState<number>();
  // The server treats independent advisers as external ones.
  const param = { acNo, ...(Number(independent) ? { outSideAdvisorId: id } : { innerAdvisorId: id }) };
  return (
    <FlatList
      api={api[filter.call]}
      param={param}
      endLoading={({ success, results }) => success && setTotal(results)}
      renderHeader={() => <Count label="我的客户已报名" number={total} />}
      renderItem={({ item }) => (
        <InvestorCard
          type={InvestorCardTypes.INNER_APPLY}
          item={item}
          onPress={() => onPress(item)}
          onPressRegisterInfo={() => onPressInfo(item)}
        />
      )}
      empty={{ title: "暂无数据" }}
    />
  );
}
