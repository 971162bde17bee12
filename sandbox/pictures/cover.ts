import { randomOf } from "../seed/random";
import { books, coins, family, globe, growth, heart, lecture, ranges, shelter, shield, skyline, studio, tea, type Motif } from "./motifs";
import type { Picture, Size } from "./Picture";
import { gradient, svgPicture, words } from "./svgPicture";

const colours = [
  ["#4f9bff", "#1d5fd6"],
  ["#35b8b0", "#12807f"],
  ["#ffa366", "#ec6a3a"],
  ["#8f80f5", "#5945cf"],
  ["#5b7fae", "#2b4570"],
  ["#4cc08c", "#1c8a5d"],
  ["#f0708a", "#c73a5c"],
  ["#e0ab4e", "#b67a1c"],
] as const;

interface Subject extends Size {
  motifs: readonly Motif[];
  /** Whether the picture itself bears its title. */
  isTitled?: boolean;
}

const subjects = {
  cover: { width: 640, height: 360, motifs: [skyline, growth, ranges, globe] },
  product: { width: 640, height: 360, motifs: [growth, coins, shelter, skyline] },
  insurance: { width: 640, height: 360, motifs: [family, heart, shelter, shield] },
  article: { width: 640, height: 360, motifs: [skyline, growth, globe, ranges] },
  activity: { width: 640, height: 360, motifs: [lecture, tea, ranges] },
  course: { width: 640, height: 360, motifs: [lecture, books, growth] },
  live: { width: 640, height: 360, motifs: [studio, lecture] },
  banner: { width: 750, height: 300, motifs: [shelter, coins, globe, tea], isTitled: true },
  strip: { width: 750, height: 150, motifs: [shelter, coins, books, heart], isTitled: true },
  button: { width: 498, height: 150, motifs: [coins, growth, lecture, books], isTitled: true },
  book: { width: 300, height: 402, motifs: [books, globe, coins, growth], isTitled: true },
} satisfies Record<string, Subject>;

export type CoverKind = keyof typeof subjects;

export const isCoverKind = (kind: string): kind is CoverKind => Object.hasOwn(subjects, kind);

/** The same title always has the same cover. */
export function cover(kind: CoverKind, title: string): Picture {
  const { width, height, motifs, isTitled }: Subject = subjects[kind];
  const random = randomOf(`${kind} ${title}`);
  const [from, to] = random.pick(colours);
  const motif = random.pick(motifs)(random);
  const ground =
    `${gradient("g", from, to, "across")}<path fill="url(#g)" d="M0 0h${width}v${height}H0z"/>` +
    `<g fill="#fff" fill-opacity=".07"><circle cx="${width * 0.92}" cy="${height * 0.06}" r="${height * 0.42}"/>` +
    `<circle cx="${width * 0.05}" cy="${height * 0.95}" r="${height * 0.3}"/></g>`;
  return svgPicture({ width, height }, ground + (isTitled ? titled(title, motif, { width, height }) : scaled(motif, 0, 0, width)));
}

/** A motif is drawn 320 wide. */
const scaled = (motif: string, x: number, y: number, width: number) =>
  `<g transform="translate(${x} ${y})scale(${width / 320})">${motif}</g>`;

function titled(title: string, motif: string, { width, height }: Size): string {
  const isUpright = height > width;
  const size = isUpright ? 30 : 40;
  const room = Math.floor((isUpright ? width - 48 : width * 0.52) / size);
  const lines = title.match(new RegExp(`.{1,${room}}`, "gu"))?.slice(0, 3) ?? [];
  const top = isUpright ? 66 : height / 2 - ((lines.length - 1) * size * 1.35) / 2 + size * 0.36;
  const text = lines
    .map((line, index) => words(line, isUpright ? 24 : 48, top + index * size * 1.35, size, "#fff", `font-weight="700"`))
    .join("");
  const drawing = isUpright ? scaled(motif, 0, height - 190, width) : scaled(motif, width * 0.54, height * 0.24, width * 0.44);
  return drawing + text;
}
