import { useState } from "react";
import { InvestorCard, InvestorCardTypes } from "@/cards/cardLibrary";
import { api } from "@/common";
import type { User } from "@/common/User";
import type { OutsideAdvisor } from "@/net/records/SignupRecord";
import { FlatList } from "@/uiKit";
import { Count } from "./Count";

interface Props {
  /** The activity's `no`. */
  acNo: string;
  adviser: User;
  onPress: (partner: OutsideAdvisor) => void;
}

/** The external advisers who have signed customers up. */
export function Partners({ acNo, adviser, onPress }: Props) {
  const [customers, setCustomers] = useState<number>();
  return (
    <FlatList
      api={getPartners}
      param={{ acNo, innerAdvisorId: adviser.id }}
      endLoading={({ customers: count }) => count !== undefined && setCustomers(count)}
      renderHeader={() => <Count label="外部顾问的客户已报名" number={customers} />}
      renderItem={({ item }) => <InvestorCard type={InvestorCardTypes.OUTER_APPLY} item={item} onPress={() => onPress(item)} />}
      empty={{ title: "暂无数据" }}
    />
  );
}

/** Loads the external advisers, and the total number of customers whom they have signed up. */
async function getPartners(query: Parameters<typeof api.outsideadvisorList>[0]) {
  const [list, count] = await Promise.all([api.outsideadvisorList(query), api.outsideadvisorCount(query)]);
  return { ...list, customers: count.data?.outsideAdvisorAllCusCount };
}
