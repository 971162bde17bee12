import type { ServerResponse } from "node:http";
import { setTimeout as pause } from "node:timers/promises";

const TICKS_PER_SECOND = 5;

/** Sends so many bytes a second. `pace` is asked again and again, and may let the rest go at once. */
export async function sendSlowly(response: ServerResponse, content: Buffer, pace: () => number | undefined): Promise<void> {
  let sent = 0;
  for (let speed = pace(); speed && sent < content.length && !response.destroyed; speed = pace()) {
    const next = sent + Math.ceil(speed / TICKS_PER_SECOND);
    response.write(content.subarray(sent, next));
    sent = next;
    // oxlint-disable-next-line no-await-in-loop -- this is what makes it slow
    await pause(1000 / TICKS_PER_SECOND);
  }
  response.end(content.subarray(sent));
}
