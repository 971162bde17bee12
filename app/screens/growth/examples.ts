/*
 * Provides sample parameters for screens of the growth group, where a suffix after `@` marks a
 * variant of the same screen.
 */
import type { ScreenExamples } from "@/navigation/ScreenExamples";
import { rankSort } from "./TalentBoard/medals/rankSort";

export const examples: ScreenExamples<"growth"> = {
  "studio.invitations.detail": { id: 102, name: "周明远" },
  "studio.invitations.detail@nameless": { id: 102 },
  "studio.invitations.detail@stranger": { id: 105 },
  "leads.talent.detail@empty": { time: "2018-01-01" },
  "leads.talent.share": { card: rankSort[2]! },
};
