/** All motifs are drawn in these colours, so that they match. */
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

/** Draws discs of one size. `centres` contains their coordinates in pairs, such as "20 30 60 30". */
export const dots = (colour: Colour, size: number, centres: string) => line(colour, size, centres.replace(/(\S+) (\S+)/g, "M$1 $2h.1"));

export const oval = (colour: Colour, x: number, y: number, radiusX: number, radiusY: number) =>
  `<ellipse fill="${colours[colour]}" cx="${x}" cy="${y}" rx="${radiusX}" ry="${radiusY}"/>`;

export const box = (colour: Colour, x: number, y: number, width: number, height: number, corner = 0) =>
  `<rect fill="${colours[colour]}" x="${x}" y="${y}" width="${width}" height="${height}" rx="${corner}"/>`;

/** Darkens the side away from the light. */
export const shade = (path: string) => `<path fill="#1d2f5c" fill-opacity=".13" d="${path}"/>`;

export const shine = (path: string) => `<path fill="#fff" fill-opacity=".38" d="${path}"/>`;

/** Repeats a drawing `count` times around a centre. */
export const around = (count: number, drawing: string) =>
  Array.from({ length: count }, (_, at) => `<g transform="rotate(${(at * 360) / count})">${drawing}</g>`).join("");

export const cloudPath = "M12 30a15 15 0 0 1 2-30 22 22 0 0 1 42-4 17 17 0 0 1 10 34z";

export const placed = (drawing: string, x: number, y: number, scale = 1, turn = 0) =>
  `<g transform="translate(${x} ${y})${turn ? `rotate(${turn})` : ""}${scale === 1 ? "" : `scale(${scale})`}">${drawing}</g>`;
