import { GrowingIO } from "@/native/GrowingIO";
import { trackEvents } from "./trackEvents";

/** The data of an event. Its name is that of the card's component, with the suffix. */
export interface TrackRecord {
  config: { _name: string };
  [field: string]: unknown;
}

export const track = {
  /** Reports that the adviser has pressed something. Does nothing if the name isn't in `trackEvents`. */
  point(record: TrackRecord | null | undefined, suffix?: string): void {
    if (!record) return;
    const { _name: component } = record.config;
    const name = component.toLowerCase() + (suffix ? `_${suffix}` : "");
    if (!Object.hasOwn(trackEvents, name)) return;
    const propertiesOf = trackEvents[name as keyof typeof trackEvents] as (sent: TrackRecord) => object;
    GrowingIO.track(name, propertiesOf(record));
  },
};
