/** The colours of all motifs, so that any of them go together. */
export const colours = {
  white: "#ffffff",
  ice: "#eaf2ff",
  sky: "#a9ccff",
  blue: "#4a8af4",
  navy: "#2a4f9e",
  ink: "#26365a",
  cream: "#fff3dc",
  gold: "#ffd06b",
  amber: "#f7a83b",
  wood: "#b9794f",
  pink: "#ffb3ab",
  coral: "#f8786a",
  red: "#d94a45",
  mint: "#8fdcc0",
  green: "#3fae8c",
  pine: "#22786a",
  lilac: "#b9adf8",
  violet: "#7563db",
  skin: "#ffd5b5",
  silver: "#c3cfe2",
} as const;

export type Colour = keyof typeof colours;

export const fill = (colour: Colour, path: string) => `<path fill="${colours[colour]}" d="${path}"/>`;

export const line = (colour: Colour, width: number, path: string) =>
  `<path fill="none" stroke="${colours[colour]}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" d="${path}"/>`;

export const disc = (colour: Colour, x: number, y: number, radius: number) => oval(colour, x, y, radius, radius);

/** Draws discs of one size, around the "x y" pairs in `centres`. */
export const dots = (colour: Colour, size: number, centres: string) => line(colour, size, centres.replace(/(\S+) (\S+)/g, "M$1 $2h.1"));

export const oval = (colour: Colour, x: number, y: number, radiusX: number, radiusY: number) =>
  `<ellipse fill="${colours[colour]}" cx="${x}" cy="${y}" rx="${radiusX}" ry="${radiusY}"/>`;

export const box = (colour: Colour, x: number, y: number, width: number, height: number, corner = 0) =>
  `<rect fill="${colours[colour]}" x="${x}" y="${y}" width="${width}" height="${height}" rx="${corner}"/>`;

/** Darkens the side that the light doesn't reach. */
export const shade = (path: string) => `<path fill="#1d2f5c" fill-opacity=".13" d="${path}"/>`;

export const shine = (path: string) => `<path fill="#fff" fill-opacity=".38" d="${path}"/>`;

export const placed = (drawing: string, x: number, y: number, scale = 1, turn = 0) =>
  `<g transform="translate(${x} ${y})${turn ? `rotate(${turn})` : ""}${scale === 1 ? "" : `scale(${scale})`}">${drawing}</g>`;
