import dayjs from "dayjs";
import { useEffect, useState } from "react";
import { api } from "@/common";
import type { Id } from "@/net/records/Id";
import type { NetValue } from "@/net/records/NetValue";
import { type Period, periodsUntil } from "./periods";

/** Two for the same period are different questions. */
interface Question {
  period: Period;
}

interface Answer {
  question: Question;
  /** Oldest first and never empty; nothing after a failure: the curve of another period would stand above the wrong dates. */
  netValues?: NetValue[];
}

/** What a fund without any net value shows. */
const nothing = { value: 0, netValueStr: "0.0000" };

/** The net values of the chosen period, at first the shortest. While they are on their way, those of the period before. */
export function useNetValues(productId: Id) {
  const [periods] = useState(() => periodsUntil(dayjs()));
  const [question, ask] = useState<Question>({ period: periods[0]! });
  const [answer, take] = useState<Answer>();

  useEffect(() => {
    let isNewest = true;
    const { beginDate, endDate } = question.period;
    void api.getNetValue({ productId, beginDate, endDate }).then(({ success, data }) => {
      const netValues = Array.isArray(data) && data.length > 0 ? data : [{ date: endDate, ...nothing }];
      if (isNewest) take({ question, netValues: success ? netValues : undefined });
    });
    return () => {
      isNewest = false;
    };
  }, [productId, question]);

  return {
    periods,
    period: question.period,
    choose: (period: Period) => ask({ period }),
    netValues: answer?.netValues,
    isLoading: answer?.question !== question,
  };
}
