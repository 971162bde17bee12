import { byCode } from "./byCode";

/** The kinds of course. */
export const collegeType = { GRAPHIC_CONTENT: 1, VIDEO_CONTENT: 2, AUDIO_CONTENT: 3, TOPIC_CONTENT: 4 } as const;

export const fileType = { img: 0, txt: 1, pdf: 2, video: 3, attachment: 4, audio: 5, other: 6 } as const;

export const LiveShowStatus = byCode({
  1: { name: "预告", color: "#FF8739" },
  2: { name: "直播中", color: "#EA3A43" },
  3: { name: "已结束", color: "#CCCCCC" },
  4: { name: "回放", color: "#00B659" },
});

export const LiveShowReleaseStatus = { NotRelease: 1, Release: 2, Delete: 3 } as const;

/** The state of a customer's enrolment in an activity. */
export const activitySignupStatus = {
  PENDING: "PENDING",
  PASSED: "PASSED",
  UN_SIGN_UP: "UN_SIGN_UP",
  INVALID: "INVALID",
} as const;

export type ActivitySignupStatus = keyof typeof activitySignupStatus;

export const WEEK = byCode({ Mon: "星期一", Tue: "星期二", Wed: "星期三", Thu: "星期四", Fri: "星期五", Sat: "星期六", Sun: "星期日" });

export const MONTH = byCode({
  Jan: "一月",
  Feb: "二月",
  Mar: "三月",
  Apr: "四月",
  May: "五月",
  Jun: "六月",
  Jul: "七月",
  Aug: "八月",
  Sep: "九月",
  Oct: "十月",
  Nov: "十一月",
  Dec: "十二月",
});

/** The market indexes in the morning paper, by the server's codes. */
export const STOCK = byCode({
  "000001.SH": "上证综指",
  "399001.SZ": "深证成指",
  "HSI.HI": "恒生指数",
  "SPX.GI": "标普500",
  "USDX.FX": "美元指数",
  "XAUUSD.FX": "黄金价格",
});
