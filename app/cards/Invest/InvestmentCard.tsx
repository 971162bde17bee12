import type { CSSProperties } from "react";
import type { SettingProps } from "@/components/Setting/SettingProps";
import type { Investment } from "@/net/records/Investment";
import { ReservationCard } from "../ReservationCard/ReservationCard";
import { factsOf, figuresOf } from "./investmentFacts";

/** 1, "1" or true if the investment has ended, depending on the list. */
export type IsOver = number | string | boolean;

interface Props {
  /** If it is missing, the values are shown as "-". */
  data?: Partial<Investment>;
  isOver?: IsOver;
  style?: CSSProperties;
  /** Shown above the facts of the investment. */
  rows?: SettingProps[];
}

/** A signed investment, grey if it has ended. */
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
