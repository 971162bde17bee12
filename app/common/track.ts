import { GrowingIO } from "@/native/GrowingIO";
import { trackEvents } from "./trackEvents";

/** What an event is told by. The card's component name, with the suffix, gives the event's name. */
export interface TrackRecord {
  config: { _name: string };
  [field: string]: unknown;
}

export const track = {
  /** Reports that the adviser pressed something. A name that isn't in the table of events sends nothing. */
  point(record: TrackRecord | null | undefined, suffix?: string): void {
    if (!record) return;
    const { _name: component } = record.config;
    const name = component.toLowerCase() + (suffix ? `_${suffix}` : "");
    if (!Object.hasOwn(trackEvents, name)) return;
    const propertiesOf = trackEvents[name as keyof typeof trackEvents] as (sent: TrackRecord) => object;
    GrowingIO.track(name, propertiesOf(record));
  },
};
