import { scene } from "../art/scene.mjs";

/** Pictures for empty lists, each with an object that the list would contain. */
export const blank = {
  "blank/approval": scene("stamp"),
  "blank/asset": scene("chart-pie-slice"),
  "blank/calendar": scene("calendar-blank", { sign: "plus" }),
  "blank/document": scene("file-text"),
  "blank/invest": scene("chart-line-up"),
  "blank/investor": scene("users"),
  "blank/news": scene("newspaper"),
  "blank/product": scene("package"),
  "blank/card": scene("credit-card", { sign: "plus" }),
  "blank/message": scene("chat-centered-dots"),
  "blank/order": scene("receipt"),
  "blank/course": scene("chalkboard-teacher"),
  "blank/collection": scene("folder-open", { sign: "star" }),
  "blank/download": scene("folder", { sign: "download-simple" }),
  "blank/history": scene("monitor-play", { sign: "clock-counter-clockwise" }),
  "blank/purchase": scene("shopping-bag"),
  "blank/article": scene("article"),
};
