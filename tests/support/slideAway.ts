import type { Locator } from "playwright-core";
import type { App } from "./App";

/** Swipes a row from right to left, which shows its actions. */
export async function slideAway(app: App, row: Locator): Promise<void> {
  const { x, y, width, height } = (await row.boundingBox())!;
  const phone = await app.page.context().newCDPSession(app.page);
  const touch = (type: "touchStart" | "touchMove", part: number) =>
    phone.send("Input.dispatchTouchEvent", { type, touchPoints: [{ x: x + width * part, y: y + height / 2 }] });
  await touch("touchStart", 0.9);
  for (const part of [0.7, 0.5, 0.3]) await touch("touchMove", part);
  await phone.send("Input.dispatchTouchEvent", { type: "touchEnd", touchPoints: [] });
}
