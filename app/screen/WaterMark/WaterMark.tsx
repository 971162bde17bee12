import { useEffect, useState } from "react";
import { global } from "@/common/global";
import type { User } from "@/common/User";
import { storage } from "@/storage/storage";
import { userStorage } from "@/storage/userStorage";
import { MarkPattern, type Mark } from "./MarkPattern";

/** The font sizes by the enterprise's setting. Any other value counts as 2. */
const fontSizes: Record<number, number> = { 1: 12, 2: 16, 3: 20 };
const densities: Record<number, Pick<Mark, "marginY" | "gap">> = {
  1: { marginY: 25, gap: 70 },
  2: { marginY: 35, gap: 90 },
  3: { marginY: 45, gap: 110 },
};

/** Shows the adviser's name and number over a sensitive screen, so that a photo of it reveals whose phone it was taken on. */
export function WaterMark() {
  const [mark, setMark] = useState<Mark>();
  useEffect(() => {
    void loadMark().then(setMark);
  }, []);
  return mark && <MarkPattern {...mark} />;
}

async function loadMark(): Promise<Mark | undefined> {
  const [user, font, density] = await Promise.all([
    userStorage.getUser(),
    storage.get<number>(global.WATER_MARK_FONT_SIZE),
    storage.get<number>(global.WATER_MARK_DENSITY),
  ]);
  return user ? { text: markText(user), fontSize: fontSizes[font ?? 2] ?? 16, ...(densities[density ?? 2] ?? densities[2]!) } : undefined;
}

/** Only a mobile number of the usual length is masked. */
function markText({ name, mobile }: User): string {
  const number = mobile ?? "";
  return `${name} ${number.length === 11 ? `${number.slice(0, 3)}****${number.slice(-4)}` : number}`.trim();
}
