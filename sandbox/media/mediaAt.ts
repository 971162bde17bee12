import { existsSync, readFileSync } from "node:fs";
import { join } from "node:path";
import type { Platform, StoredObject } from "../platform/Platform";
import { brochure } from "./brochure";
import { tune } from "./tune";

const types: Record<string, string> = { mp3: "audio/mpeg", mp4: "video/mp4" };

/**
 * The enterprise's recordings and documents: stored ones such as "/media/market-review.mp4", which also
 * answers to "/media/market-review-7.mp4", the seventh tune, of 90 seconds, at "/media/tune-7-90.wav", and for every
 * product "/media/product/kp20001.pdf", whose copies with a `mark` bear it on each page.
 */
export function mediaAt({ state }: Platform, path: string, mark?: string): StoredObject | undefined {
  const [, name, kind = ""] = /^\/media\/([a-z-]+?)(?:-\d+)?\.(mp[34])$/.exec(path) ?? [];
  if (name) return recording(`${name}.${kind}`, types[kind]!);
  const [, number, seconds] = /^\/media\/tune-(\d{1,9})-(\d{1,3})\.wav$/.exec(path) ?? [];
  if (number) return { type: "audio/wav", content: tune(Number(number), Number(seconds)) };
  const [, id] = /^\/media\/product\/(\w+)\.pdf$/.exec(path) ?? [];
  const product = id && state.products.find(({ outId }) => outId === id);
  return product ? { type: "application/pdf", content: brochure(product, state, mark) } : undefined;
}

function recording(name: string, type: string): StoredObject | undefined {
  const file = join(import.meta.dirname, name);
  return existsSync(file) ? { type, content: readFileSync(file) } : undefined;
}
