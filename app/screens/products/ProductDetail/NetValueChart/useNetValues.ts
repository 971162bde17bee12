import dayjs from "dayjs";
import { useState } from "react";
import { api } from "@/common";
import type { Id } from "@/net/records/Id";
import type { NetValue } from "@/net/records/NetValue";
import { useQuery } from "@/screen/useQuery";
import { type Period, periodsUntil } from "./periods";

/** Returns the net values of the chosen period. While they load, those of the previous period stay. */
export function useNetValues(productId: Id) {
  const [periods] = useState(() => periodsUntil(dayjs()));
  const [period, setPeriod] = useState(periods[0]!);
  const [isRestarting, setRestarting] = useState(false);
  const load = ({ beginDate, endDate }: Period) => api.getNetValue({ productId, beginDate, endDate });
  const { data, error, isPending, query } = useQuery(() => load(period));

  const choose = async (next: Period): Promise<void> => {
    setPeriod(next);
    setRestarting(true);
    query.setLoader(() => load(next));
    await query.reloadOrClear();
    setRestarting(false);
  };

  return {
    periods,
    period,
    choose: (next: Period) => void choose(next),
    netValues: error || isPending ? undefined : orPlaceholder(data, period),
    isLoading: isPending || isRestarting,
  };
}

/** Returns a single zero for a fund without net values. */
const orPlaceholder = (netValues: NetValue[] | undefined, { endDate }: Period): NetValue[] =>
  netValues?.length ? netValues : [{ date: endDate, value: 0, netValueStr: "0.0000" }];
