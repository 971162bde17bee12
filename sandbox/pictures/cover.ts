import { seededRandom } from "../seed/random";
import { motifFor, type Motif } from "./motifFor";
import type { Picture, Size } from "./Picture";
import { scene, type Stage } from "./scene";
import { svgPicture } from "./svgPicture";
import { svgTitle, type TitlePlace } from "./svgTitle";

interface Format {
  size: Size;
  stage: Stage;
  /** The place of the title. Missing if the picture doesn't show it. */
  title?: TitlePlace;
}

const wide: Format = { size: { width: 640, height: 360 }, stage: { width: 400, height: 225, floor: 195, left: 100 } };

/** The app crops this picture at the top and bottom. */
const banner: Format = {
  size: { width: 750, height: 300 },
  stage: { width: 612, height: 245, floor: 205, left: 370 },
  title: { x: 55, y: 115, width: 310, largestSize: 37, lineLength: 8 },
};

const strip: Format = {
  size: { width: 750, height: 150 },
  stage: { width: 1225, height: 245, floor: 205, left: 940 },
  title: { x: 110, y: 118, width: 780, largestSize: 65, lineLength: 12 },
};

const button: Format = {
  size: { width: 498, height: 150 },
  stage: { width: 813, height: 245, floor: 205, left: 556 },
  title: { x: 73, y: 118, width: 470, largestSize: 65, lineLength: 8 },
};

const upright: Format = {
  size: { width: 300, height: 402 },
  stage: { width: 225, height: 301.5, floor: 271, left: 12.5 },
  title: { x: 20, y: 41, width: 185, largestSize: 25, lineLength: 8 },
};

interface Kind extends Format {
  /** The motifs for titles in which `motifFor` recognises no word. */
  motifs: readonly Motif[];
}

const kinds = {
  cover: { ...wide, motifs: ["compass", "growth", "lightBulb", "newspaper"] },
  product: { ...wide, motifs: ["growth", "savings", "safe", "allocation"] },
  insurance: { ...wide, motifs: ["umbrella", "shield", "family", "house"] },
  article: { ...wide, motifs: ["newspaper", "lightBulb", "market", "growth"] },
  activity: { ...wide, motifs: ["lecture", "tea", "meeting"] },
  course: { ...wide, motifs: ["openBook", "lecture", "lightBulb", "laptop"] },
  live: { ...wide, motifs: ["microphone", "interview", "film"] },
  banner: { ...banner, motifs: ["lightBulb", "savings", "compass"] },
  strip: { ...strip, motifs: ["lightBulb", "savings", "openBook"] },
  button: { ...button, motifs: ["speech", "openBook", "contract"] },
  book: { ...upright, motifs: ["openBook", "savings", "checklist"] },
} satisfies Record<string, Kind>;

export type CoverKind = keyof typeof kinds;

export const isCoverKind = (kind: string): kind is CoverKind => Object.hasOwn(kinds, kind);

/** The same title always has the same cover. */
export function cover(kind: CoverKind, title: string): Picture {
  const { size, stage, title: place, motifs }: Kind = kinds[kind];
  const random = seededRandom(`${kind} ${title}`);
  const { drawing, ink } = scene(motifFor(title, motifs, random), stage, random);
  return svgPicture(size, drawing + (place ? svgTitle(title, place, ink) : ""), stage);
}
