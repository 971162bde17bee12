import { DateX } from "../DateX";

/** 3, 4 and the remaining digits. */
const mobileGroups = /^(.{3})(.{4})(.+)$/;

export const StringFormat = {
  /** The day on which an article came out, without the year in this year. */
  yearFormat(releaseTime: string | number | null | undefined): string | undefined {
    const time = new DateX(releaseTime ?? "");
    if (Number.isNaN(time.$timestamp)) return undefined;
    return time.format(time.$parse.fullYear === new DateX().$parse.fullYear ? "MM-DD" : "YYYY-MM-DD");
  },

  /** "138 0013 8000" */
  convertMobileSpace: (mobile: string | number | null | undefined) => String(mobile ?? "").replace(mobileGroups, "$1 $2 $3"),

  /** "138-0013-8000" */
  convertMobile: (mobile: string | number | null | undefined) => String(mobile ?? "").replace(mobileGroups, "$1-$2-$3"),
};
