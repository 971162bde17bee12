/*
 * Adds the customer to the common investment card. Name and mobile number are read from `data` as
 * strings and turned into rows together with `callMobile`. `InvestmentCard` draws these rows and
 * receives the other props under its own names, `rStyle` as `style`.
 */
import type { CSSProperties } from "react";
import { asString } from "@/common/outsideValues";
import type { Investment } from "@/net/records/Investment";
import { InvestmentCard, type IsOver } from "../Invest/InvestmentCard";
import { ownerRows } from "../parts/ownerRows";

interface RecordInvestProps {
  data?: Investment;
  isOver?: IsOver;
  rStyle?: CSSProperties;
  callMobile?: (mobile: string) => void;
}

/** A signed investment with its customer. */
export function RecordInvest({ data, isOver, rStyle, callMobile }: RecordInvestProps) {
  const owner = { name: asString(data?.customerName), mobile: asString(data?.mobile) };
  return <InvestmentCard data={data} isOver={isOver} style={rStyle} rows={ownerRows(owner, callMobile)} />;
}
