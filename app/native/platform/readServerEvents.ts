import { readLines } from "../files/readLines";

export interface ServerEvent {
  event: string;
  data: string;
}

/** The events of a `text/event-stream` body, each as soon as it is complete. Whatever arrives, also a comment, is a sign of life. */
export async function* readServerEvents(body: ReadableStream<Uint8Array>, onSign = () => {}): AsyncGenerator<ServerEvent> {
  let event = "";
  let data: string[] = [];
  for await (const lines of readLines(body)) {
    onSign();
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
