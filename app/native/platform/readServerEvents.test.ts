/*
 * Sends one event stream through the parser in two chunks, for every possible cut, and expects the
 * same three events.
 */
import { expect, it } from "vitest";
import { readServerEvents, type ServerEvent } from "./readServerEvents";

async function read(bytes: Uint8Array, cutAt: number) {
  const body = new ReadableStream<Uint8Array>({
    start(controller) {
      controller.enqueue(bytes.slice(0, cutAt));
      controller.enqueue(bytes.slice(cutAt));
      controller.close();
    },
  });
  const events: ServerEvent[] = [];
  for await (const event of readServerEvents(body)) events.push(event);
  return events;
}

it("reads the same events no matter how the stream is divided into chunks", async () => {
  // The event without data and the last one, which no blank line completes, must yield nothing.
  const text =
    ': 心跳\r\nevent: DidReceiveMessage\r\ndata: {"a":\r\ndata: "通知: 一"}\r\n\r\ndata:x\n\nevent: none\n\nevent:last\rdata: 1\r\rdata: unfinished\n';
  const bytes = new TextEncoder().encode(text);
  // Cutting bytes instead of characters also splits the Chinese characters and the CRLF pairs.
  for (let cutAt = 0; cutAt <= bytes.length; cutAt++) {
    expect(await read(bytes, cutAt), `cut at ${cutAt}`).toEqual([
      { event: "DidReceiveMessage", data: '{"a":\n"通知: 一"}' },
      { event: "", data: "x" },
      { event: "last", data: "1" },
    ]);
  }
});
