/*
 * Passes a record to the investment card, with the style required and no way to add extra rows.
 */
import type { CSSProperties } from "react";
import type { Investment } from "@/net/records/Investment";
import { InvestmentCard, type IsOver } from "./InvestmentCard";

interface InvestProps {
  data: Investment;
  isOver?: IsOver;
  style: CSSProperties;
}

export const Invest = ({ data, isOver, style }: InvestProps) => <InvestmentCard data={data} isOver={isOver} style={style} />;
