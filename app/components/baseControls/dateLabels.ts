const units: Partial<Record<string, string>> = { year: "年", month: "月", day: "日", hour: "时", minute: "分" };

/** How a wheel writes its entries: "2024年", "3月". */
export const dateLabel = (type: string, value: number) => `${value}${units[type] ?? ""}`;

export const EARLIEST_DATE = new Date(1900, 1, 1);
export const LATEST_DATE = new Date(2100, 11, 31);

/** Which wheels a picker has; modes other than these count as "date". */
export const precisionOf = (mode?: string) => (mode === "datetime" ? "minute" : "day");
