import { onTestFinished } from "vitest";

export type PlaybackTold = Partial<Record<"duration" | "currentTime" | "ended" | "error", unknown>>;

/** For tests: makes a recording do what on a phone it does by itself. The players of later tests find nothing of that. */
export function fakePlayback(recording: HTMLMediaElement, event: string, told: PlaybackTold = {}): void {
  for (const [name, value] of Object.entries(told)) {
    Object.defineProperty(recording, name, { configurable: true, writable: true, value });
    onTestFinished(() => void Reflect.deleteProperty(recording, name));
  }
  recording.dispatchEvent(new Event(event));
}
