import { readFileSync } from "node:fs";
import { SourceMap } from "node:module";
import { join } from "node:path";

/** Shortens error messages to their first line and the position in the app's source code. */
export class SourceLocations {
  readonly #folder: string;
  readonly #maps = new Map<string, SourceMap>();

  constructor(folder: string) {
    this.#folder = folder;
  }

  shorten(fault: string): string {
    const [firstLine = "", ...frames] = fault.split("\n");
    const message = firstLine.split("; visit https://react.dev")[0]!;
    const place = frames.map((frame) => this.#read(frame)).find(Boolean);
    return place ? `${message}, ${place}` : message;
  }

  /** Returns undefined for code outside the app. */
  #read(frame: string): string | undefined {
    const [, file, line, column] = /\/(assets\/[^/]+\.js):(\d+):(\d+)/.exec(frame) ?? [];
    if (!file) return undefined;
    const entry = this.#mapOf(file).findEntry(Number(line) - 1, Number(column) - 1);
    if (!("originalSource" in entry)) return undefined;
    const place = /(?<!node_modules\/.*)\b(app\/.*)/.exec(entry.originalSource)?.[1];
    return place && `${place}:${entry.originalLine + 1}`;
  }

  #mapOf(file: string): SourceMap {
    const map = this.#maps.get(file) ?? new SourceMap(JSON.parse(readFileSync(join(this.#folder, `${file}.map`), "utf8")));
    this.#maps.set(file, map);
    return map;
  }
}
