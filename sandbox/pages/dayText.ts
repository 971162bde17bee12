/** Formats a day like "12月27日周日". */
export const dayText = (time: number): string =>
  new Date(time).toLocaleDateString("zh-CN", { month: "long", day: "numeric", weekday: "short" });
