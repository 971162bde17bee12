import type { CSSProperties } from "react";
import { theme } from "@/common/theme";
import type { Investment } from "@/net/records/Investment";
import { InvestmentCard, type IsOver } from "../Invest/InvestmentCard";

interface RecordInvestProps {
  data?: Investment;
  isOver?: IsOver;
  rStyle?: CSSProperties;
  /** Gets the text that was pressed: "-" where there is no number. */
  callMobile?: (text: string) => void;
}

/** One of the adviser's signed investments, with whose it is. */
export function RecordInvest({ data, isOver, rStyle, callMobile }: RecordInvestProps) {
  const mobile = data?.mobile || "-";
  const owner = [
    { item: { name: "客户姓名", value: data?.customerName || "-" } },
    { item: { name: "联系方式", value: mobile }, valueStyle: { color: theme.color.primary }, onRightPress: () => callMobile?.(mobile) },
  ];
  return <InvestmentCard data={data} isOver={isOver} style={rStyle} rows={owner} />;
}
