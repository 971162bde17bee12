/*
 * Signs in with several mobile numbers and stored font sizes, then reads the drawn mark.
 */
import { expect, it } from "vitest";
import { global } from "@/common/global";
import { storage } from "@/storage/storage";
import { renderAsync, signIn } from "@tests/support/screens";
import { WaterMark } from "./WaterMark";

// Eleven digits are masked, eight stay whole, and a missing number leaves no space after the name.
// Size 4 is unknown, so it falls back to 16px like a missing one.
it.each([
  ["13800138000", 3, "林晓峰 138****8000", "20px"],
  ["02161234", 4, "林晓峰 02161234", "16px"],
  [undefined, undefined, "林晓峰", "16px"],
])("shows whose phone it is, with the mobile %s and the size %s", async (mobile, size, text, fontSize) => {
  await signIn({ mobile });
  await storage.save(global.WATER_MARK_FONT_SIZE, size);
  const { container } = await renderAsync(<WaterMark />);
  expect(container.querySelector("span")?.textContent).toBe(text);
  expect(container.querySelector<HTMLElement>("[style*=font-size]")?.style.fontSize).toBe(fontSize);
});
