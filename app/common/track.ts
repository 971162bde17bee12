import { GrowingIO } from "@/native/GrowingIO";
import { trackEvents } from "./trackEvents";

/** The data of an event. `config._name` is the name of the pressed card, and the first part of the event's name. */
export interface TrackRecord {
  config: { _name: string };
  [field: string]: unknown;
}

export const track = {
  /** Reports that the adviser has pressed something. Does nothing if the name isn't in `trackEvents`. */
  point(record: TrackRecord | null | undefined, suffix?: string): void {
    if (!record) return;
    const { _name: cardName } = record.config;
    const name = cardName.toLowerCase() + (suffix ? `_${suffix}` : "");
    if (!Object.hasOwn(trackEvents, name)) return;
    const propertiesOf = trackEvents[name as keyof typeof trackEvents] as (sent: TrackRecord) => object;
    GrowingIO.track(name, propertiesOf(record));
  },
};
