import { onTestFinished } from "vitest";

export type PlaybackProperties = Partial<Record<"duration" | "currentTime" | "ended" | "error", unknown>>;

/** Simulates an event of a sound or a video in tests. The properties are removed after the test, because players reuse their elements. */
export function fakePlayback(recording: HTMLMediaElement, event: string, properties: PlaybackProperties = {}): void {
  for (const [name, value] of Object.entries(properties)) {
    Object.defineProperty(recording, name, { configurable: true, writable: true, value });
    onTestFinished(() => void Reflect.deleteProperty(recording, name));
  }
  recording.dispatchEvent(new Event(event));
}
