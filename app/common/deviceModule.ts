import { recognise } from "@/native/phoneModel";

export const deviceModule = {
  isRelease: import.meta.env.PROD,
  isOppo: recognise(navigator.userAgent).brand === "OPPO",
};
