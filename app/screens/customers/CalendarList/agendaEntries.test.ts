import { expect, it } from "vitest";
import { dayText } from "@/common/displayText";
import { agendaEntries, markedDays, dayFromLink } from "./agendaEntries";

const at = (day: number, hour: number) => ({ id: day * 100 + hour, reminderType: 1, reminderDate: new Date(2026, 2, day, hour).getTime() });

it("begins with the chosen day, even if it has no reminders", () => {
  const rows = (firstDay: string) => agendaEntries([at(9, 18), at(8, 9)], firstDay).map(({ date, type }) => [date, type]);
  const reminders = [
    ["2026-03-08 09:00", 1],
    ["2026-03-09 18:00", 1],
  ];
  expect(rows("2026-03-08")).toEqual(reminders);
  expect(rows("2026-03-07")).toEqual([["2026-03-07", -1], ...reminders]);
  expect(agendaEntries([], "2026-03-07")).toMatchObject([{ day: "2026-03-07", memo: "当日无待办事项", canDelete: false }]);
});

it("removes the dot of a day whose reminders are gone, and keeps the dots before the first day", () => {
  expect([...markedDays(new Set(["2026-03-01", "2026-03-08"]), [at(9, 9)], "2026-03-08")]).toEqual(["2026-03-01", "2026-03-09"]);
});

it("reads the day that a link selects", () => {
  const time = new Date(2026, 2, 8, 1).getTime();
  for (const selected of [time, String(time), "2026-03-08", "2026-03-08 01:00:00"]) expect(dayFromLink(selected)).toBe("2026-03-08");
  for (const selected of [undefined, null, "soon", {}]) expect(dayFromLink(selected)).toBe(dayText());
});
