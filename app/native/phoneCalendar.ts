import { saveToDownloads } from "./files/saveToDownloads";

interface CalendarEvent {
  title: string;
  description?: string;
  start: Date;
}

/** Downloads an .ics file, because a browser can't write to the phone's calendar. The calendar opens it and offers to add the event. */
export async function addToPhoneCalendar({ title, description, start }: CalendarEvent): Promise<void> {
  const { createEvent } = await import("ics");
  const moment = start.getTime();
  const { value, error } = createEvent({
    title,
    description,
    start: moment,
    end: moment,
    productId: "Tavix",
    alarms: [{ action: "display", description: title, trigger: moment }],
  });
  if (!value) throw error ?? new Error("No event was written");
  saveToDownloads(new File([value], `${title}.ics`, { type: "text/calendar;charset=utf-8" }));
}
