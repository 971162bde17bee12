/*
 * Mocks the download and reads the lines of the .ics file that `addToPhoneCalendar` passes to it.
 */
import { expect, it, vi } from "vitest";
import { saveToDownloads } from "./files/saveToDownloads";
import { addToPhoneCalendar } from "./phoneCalendar";

vi.mock("./files/saveToDownloads");

it("writes an event without a duration, and a reminder at its start", async () => {
  // 09:30 at +08:00 is 01:30 UTC, hence `T013000Z` below. Start, end and reminder share this one
  // moment.
  await addToPhoneCalendar({ title: "年末沙龙", description: "现场答疑", start: new Date("2020-06-01T09:30+08:00") });
  const [file] = vi.mocked(saveToDownloads).mock.lastCall!;
  expect(file.name).toBe("年末沙龙.ics");
  expect((await file.text()).split("\r\n")).toEqual(
    expect.arrayContaining([
      "SUMMARY:年末沙龙",
      "DESCRIPTION:现场答疑",
      "DTSTART:20200601T013000Z",
      "DTEND:20200601T013000Z",
      "TRIGGER;VALUE=DATE-TIME:20200601T013000Z",
    ]),
  );
});
