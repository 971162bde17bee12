import { parseUserAgent } from "@/native/phoneModel";

export const deviceModule = {
  isRelease: import.meta.env.PROD,
  isOppo: parseUserAgent(navigator.userAgent).brand === "OPPO",
};
