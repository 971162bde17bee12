/** The numbers of visitors, own shares and forwards by others: today's, and the totals. */
export interface TodayStatistics {
  receiverNumber?: number;
  totalReceiverNumber?: number;
  shareSelfNumber?: number;
  totalShareSelfNumber?: number;
  shareOtherNumber?: number;
  totalShareOtherNumber?: number;
}

/** Counts by day, "YYYY-MM-DD". */
export type DailyCounts = Record<string, number>;

/** The first and the last day of a period, as "YYYY-MM-DD". */
export interface Period {
  startDate: string;
  endDate: string;
}

/** The visits to one kind of content. */
export interface ClueSource {
  /** A value of `Realm`, or one that a newer platform has added. */
  realm: string;
  accessCount?: number;
  userCount?: number;
}
