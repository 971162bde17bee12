/*
 * Keeps the chosen period and the query for its net values together. Choosing a period gives the
 * query a new loader and then runs it, while a flag of its own reports the loading. The caller can
 * tell three outcomes apart: values, a zero for an empty reply, and undefined for a failure or a
 * first load.
 */
import dayjs from "dayjs";
import { useState } from "react";
import { api } from "@/common";
import { useToday } from "@/components/useToday";
import type { Id } from "@/net/records/Id";
import type { NetValue } from "@/net/records/NetValue";
import { useQuery } from "@/screen/useQuery";
import { type Period, periodsUntil } from "./periods";

/** Returns the net values of the chosen period. While they load, those of the previous period stay. */
export function useNetValues(productId: Id) {
  const periods = periodsUntil(dayjs(useToday()));
  // An index, because the period objects are created anew at each rendering.
  const [chosen, setChosen] = useState(0);
  const period = periods[chosen]!;
  const [isRestarting, setRestarting] = useState(false);
  const load = (index: number) => {
    // Takes the date at the time of the request, not that of the last rendering.
    const { beginDate, endDate } = periodsUntil(dayjs())[index]!;
    return api.getNetValue({ productId, beginDate, endDate });
  };
  const { data, error, isPending, query } = useQuery(() => load(chosen));

  const choose = async (index: number): Promise<void> => {
    setChosen(index);
    setRestarting(true);
    // `chosen` still has its old value in this closure, so the index is passed on. The loader must
    // be set before the reload.
    query.setLoader(() => load(index));
    await query.reloadOrClear();
    setRestarting(false);
  };

  return {
    periods,
    period,
    // `next` must come from the `periods` of the same rendering, or its index would be -1.
    choose: (next: Period) => void choose(periods.indexOf(next)),
    netValues: error || isPending ? undefined : orPlaceholder(data, period),
    isLoading: isPending || isRestarting,
  };
}

/** Returns a single zero for a fund without net values. */
const orPlaceholder = (netValues: NetValue[] | undefined, { endDate }: Period): NetValue[] =>
  netValues?.length ? netValues : [{ date: endDate, value: 0, netValueStr: "0.0000" }];
