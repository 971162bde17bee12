/** Visitors, own shares and forwards by others, of today and in all. */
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

/** Both "YYYY-MM-DD". */
export interface Period {
  startDate: string;
  endDate: string;
}

/** Where the visits came from. */
export interface ClueSource {
  /** A `Realm`, or one that only a newer platform knows. */
  realm: string;
  accessCount?: number;
  userCount?: number;
}
