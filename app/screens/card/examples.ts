/*
 * Holds example parameters for a card screen, keyed by its name.
 */
import type { ScreenExamples } from "@/navigation/ScreenExamples";

export const examples: ScreenExamples<"card"> = {
  "studio.share.edit": { source: "Card" },
};
