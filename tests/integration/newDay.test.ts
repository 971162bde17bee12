import { afterEach, it, vi } from "vitest";
import { seed } from "@sandbox/seed";
import { expectSameWhenReopened, openScreen, sandboxState } from "./app";
import { settle } from "./settle";

afterEach(() => void vi.useRealTimers());

/** Sets the clock, and returns to the app. */
async function returnAt(time: Date): Promise<void> {
  vi.setSystemTime(time);
  document.dispatchEvent(new Event("visibilitychange"));
  await settle();
}

it.each([
  "home",
  "service",
  "studio",
  "investor",
  "college",
  "team",
  "team.new",
  "calendar.list",
  "leads.marketing.clue",
  "leads.marketing.clue.analysis",
  "leads.marketing.clue.atlas",
  "service.detail@fund",
  "service.wealth.list",
  "im_conversation_detail",
] as const)("shows the data of the new year in %s, which was open overnight", async (name) => {
  const evening = new Date(2026, 11, 31, 20);
  vi.useFakeTimers({ toFake: ["Date"], shouldAdvanceTime: true });
  await returnAt(evening);
  Object.assign(sandboxState(), seed(evening.getTime()));
  await openScreen(name);
  await returnAt(new Date(2027, 0, 1, 9));
  await expectSameWhenReopened();
});
