import { readLines } from "../files/readLines";

export interface ServerEvent {
  event: string;
  data: string;
}

/** Yields the events of a `text/event-stream` body. Calls `onData` for any data, including the comments that serve as heartbeats. */
export async function* readServerEvents(body: ReadableStream<Uint8Array>, onData = () => {}): AsyncGenerator<ServerEvent> {
  let event = "";
  let data: string[] = [];
  for await (const lines of readLines(body)) {
    onData();
    for (const line of lines) {
      const [, field, value = ""] = /^([^:]*)(?:: ?(.*))?$/s.exec(line) ?? [];
      if (field === "event") event = value;
      else if (field === "data") data.push(value);
      else if (line === "") {
        if (data.length > 0) yield { event, data: data.join("\n") };
        event = "";
        data = [];
      }
    }
  }
}
