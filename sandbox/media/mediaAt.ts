import { existsSync, readFileSync } from "node:fs";
import { join } from "node:path";
import type { Platform, StoredObject } from "../platform/Platform";
import { handouts } from "../seed/handouts";
import { brochure, handoutFile } from "./brochure";
import { tune } from "./tune";

const types: Record<string, string> = { mp3: "audio/mpeg", mp4: "video/mp4" };

/**
 * Returns a recording or a document of the enterprise:
 * - "/media/market-review.mp4" is a stored file. A number may be added to its name: "/media/market-review-7.mp4".
 * - "/media/tune-7-90.wav" is the seventh tune, 90 seconds long.
 * - "/media/product/kp20001.pdf" is the document on a product.
 * - "/media/handout/asset-table.pdf" is a document of a course.
 *
 * `mark` is printed on each page of a document.
 */
export function mediaAt({ state }: Platform, path: string, mark?: string): StoredObject | undefined {
  const [, name, kind = ""] = /^\/media\/([a-z-]+?)(?:-\d+)?\.(mp[34])$/.exec(path) ?? [];
  if (name) return recording(`${name}.${kind}`, types[kind]!);
  const [, number, seconds] = /^\/media\/tune-(\d{1,9})-(\d{1,3})\.wav$/.exec(path) ?? [];
  if (number) return { type: "audio/wav", content: tune(Number(number), Number(seconds)) };
  const handout = handouts[path];
  if (handout) return { type: "application/pdf", content: handoutFile(handout, mark) };
  const [, id] = /^\/media\/product\/(\w+)\.pdf$/.exec(path) ?? [];
  const product = id && state.products.find(({ outId }) => outId === id);
  return product ? { type: "application/pdf", content: brochure(product, state, mark) } : undefined;
}

function recording(name: string, type: string): StoredObject | undefined {
  const file = join(import.meta.dirname, name);
  return existsSync(file) ? { type, content: readFileSync(file) } : undefined;
}
