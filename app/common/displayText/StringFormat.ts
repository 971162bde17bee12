import { convertDate, isThisYear } from "./dates";

/** Splits a mobile number into groups of 3, 4 and the remaining digits. */
const mobileGroups = /^(.{3})(.{4})(.+)$/;

export const StringFormat = {
  /** Formats the day on which an article was published. Leaves out the year if it is the current one. */
  yearFormat(releaseTime: string | number | null | undefined): string | undefined {
    return convertDate(releaseTime, isThisYear(releaseTime) ? "mmdd" : "yyyymmdd");
  },

  /** "138 0013 8000" */
  convertMobileSpace: (mobile: string | number | null | undefined) => String(mobile ?? "").replace(mobileGroups, "$1 $2 $3"),

  /** "138-0013-8000" */
  convertMobile: (mobile: string | number | null | undefined) => String(mobile ?? "").replace(mobileGroups, "$1-$2-$3"),
};
