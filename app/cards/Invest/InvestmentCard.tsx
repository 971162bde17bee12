import type { CSSProperties } from "react";
import type { SettingProps } from "@/components/Setting/SettingProps";
import type { Investment } from "@/net/records/Investment";
import { ReservationCard } from "../ReservationCard/ReservationCard";
import { factsOf, figuresOf } from "./investmentFacts";

/** Lists keep the switch as a number or as text. */
export type IsOver = number | string | boolean;

interface Props {
  /** Nothing is known of a missing one. */
  data?: Partial<Investment>;
  isOver?: IsOver;
  style?: CSSProperties;
  /** Stand above the facts of the investment. */
  rows?: SettingProps[];
}

/** A signed investment. One that has ended is grey. */
export const InvestmentCard = ({ data = {}, isOver, style, rows = [] }: Props) => (
  <ReservationCard
    title={data.productName}
    no={data.no}
    isGrey={Number(isOver) === 1}
    figures={figuresOf(data)}
    rows={[...rows, ...factsOf(data).map((item) => ({ item }))]}
    style={style}
  />
);
