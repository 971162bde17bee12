import { twoDigits } from "./numbers";

/** A number of seconds, or its text. Fractions are ignored. */
type Seconds = number | string;

const wholeSeconds = (seconds: Seconds) => Number.parseInt(String(seconds), 10) || 0;

function join(values: number[], units: string[], chinese: boolean): string {
  const fields = values.map(twoDigits);
  return chinese ? fields.map((field, index) => field + units[index]).join("") : fields.join(":");
}

/** Returns "01:02:05", or "01小时02分05秒". */
export function toHHMMSS(seconds: Seconds, chinese = false): string {
  const total = wholeSeconds(seconds);
  return join([Math.floor(total / 3600), Math.floor(total / 60) % 60, total % 60], ["小时", "分", "秒"], chinese);
}

/** Returns "62:05", or "62分05秒". */
export function toMMSS(seconds: Seconds, chinese = false): string {
  const total = wholeSeconds(seconds);
  return join([Math.floor(total / 60), total % 60], ["分", "秒"], chinese);
}

/** Returns "01:02:05" from one hour on, and "02:05" for a shorter duration. In Chinese, less than a minute is "05秒". */
export function autoConvertTime(seconds: Seconds, chinese = false): string {
  const total = wholeSeconds(seconds);
  if (total >= 3600) return toHHMMSS(total, chinese);
  return total < 60 && chinese ? `${twoDigits(total)}秒` : toMMSS(total, chinese);
}

export const formatTime = (seconds: Seconds) => toMMSS(seconds);
