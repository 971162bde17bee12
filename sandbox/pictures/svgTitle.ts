import { svgText } from "./svgPicture";

export interface TitlePlace {
  x: number;
  /** The vertical middle of the title, which has one line or two. */
  y: number;
  width: number;
  largestSize: number;
  /** Titles with more characters than this get two lines. */
  lineLength: number;
  isCentred?: boolean;
}

/** Returns a title as SVG, as large as its place allows. */
export function svgTitle(title: string, { x, y, width, largestSize, lineLength, isCentred }: TitlePlace, colour: string): string {
  const characters = [...title];
  const lines = characters.length <= lineLength ? [characters] : halves(characters);
  const size = Math.min(largestSize, width / Math.max(...lines.map(({ length }) => length)));
  const first = y + size * 0.36 - (lines.length - 1) * size * 0.7;
  const look = `font-weight="700"${isCentred ? ` text-anchor="middle"` : ""}`;
  return lines.map((line, index) => svgText(line.join(""), x, first + index * size * 1.4, size, colour, look)).join("");
}

const MAX_LINE_LENGTH = 12;

/** Divides a title at its punctuation, or else in the middle, and shortens what is still too long. */
function halves(characters: string[]): string[][] {
  const pause = characters.findIndex((character) => /[，：\s]/.test(character)) + 1;
  const end = pause > 0 && pause <= MAX_LINE_LENGTH ? pause : Math.min(Math.ceil(characters.length / 2), MAX_LINE_LENGTH);
  const rest = characters.slice(end);
  return [characters.slice(0, end), rest.length > MAX_LINE_LENGTH ? [...rest.slice(0, MAX_LINE_LENGTH - 1), "…"] : rest];
}
