import { place } from "../kit/glyph.mjs";
import { lighter, palette } from "../kit/palette.mjs";
import { gradient, svg } from "../kit/svg.mjs";

const kinds = {
  pdf: { colour: palette.red },
  video: { colour: palette.violet, mark: "play" },
  audio: { colour: palette.orange, mark: "music-notes" },
  picture: { colour: palette.green, mark: "image" },
};

/** A sheet with a folded corner in the colour of its kind. */
export function file(kind, width, height = width) {
  const { colour, mark } = kinds[kind];
  const body =
    gradient("a", lighter(colour), colour) +
    `<path fill="url(#a)" d="M7 0h15l11 11v25a4 4 0 0 1-4 4H7a4 4 0 0 1-4-4V4a4 4 0 0 1 4-4z"/>` +
    `<path fill="#fff" fill-opacity=".5" d="M22 0l11 11h-8a3 3 0 0 1-3-3z"/>` +
    (kind === "pdf" ? pdfMark : place(mark, "fill", 18, 24, 20, "#fff"));
  const side = width === height ? "-2 0 40 40" : "2 0 32 40";
  return svg(width, height, body, { viewBox: side });
}

/** The usual sign of PDF files: a ribbon with three loops. */
const pdfMark =
  `<path fill="none" stroke="#fff" stroke-width="2" stroke-linejoin="round" ` +
  `d="M17.5 15c2.5 0 1.5 5-1 9.5S10 33 9.5 31s5-4.5 10-5.5 8 .5 7.5 2-4.5.5-7.5-4.5S15.5 15 17.5 15z"/>`;
