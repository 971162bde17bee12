/*
 * Draws objects in several colours on a grid of 48 units. `things` holds a rim colour and finished
 * markup for each name, and `thing` wraps the chosen markup in an SVG whose root carries the rim's
 * stroke. Shapes inherit that stroke unless they set their own. The markup is put together once,
 * when the module loads, so the helpers must stay above the table. Within a drawing, later shapes
 * cover earlier ones, so the order of the entries matters.
 */
import { svg } from "../kit/svg.mjs";

/**
 * Serves as a fill for dark parts such as wheels, as the default colour of `lines`, and as the rim
 * of the train and the computer. A change here shows in many drawings.
 */
const ink = "#3a4256";
/**
 * Goes into the `more` of a shape to switch off the inherited rim. Small highlights need it: on a
 * disc of radius 2, a rim 2 units thick would reach one unit inwards and leave only a spot of
 * radius 1.
 */
const bare = `stroke="none"`;
/**
 * Turns entries of fill, path and optional further attributes into path elements, painted in the
 * order of the list. An empty `more` adds nothing, not even a space. It can override a part of the
 * rim, as the house's windows do with a thinner stroke, but it must not repeat `fill` or `d`,
 * because an attribute may occur only once in an element.
 */
const fills = (drawn) => drawn.map(([fill, d, more = ""]) => `<path fill="${fill}" d="${d}"${more && ` ${more}`}/>`).join("");
/**
 * Needs its own `fill="none"`, because the root sets no fill and SVG would fill the open path with
 * black. The round ends come from the root and add half the width at each end: the car's grille is
 * 10 units long and 4 wide, and so covers 14 units.
 */
const lines = (d, width, colour = ink) => `<path fill="none" d="${d}" stroke="${colour}" stroke-width="${width}"/>`;
/**
 * The rim lies half outside the circle, so with the inherited width of 2 a disc reaches one unit
 * beyond `r`. The train's front wheel at y = 38 with radius 6 thus ends at 45, still within the
 * grid of 48.
 */
const disc = (x, y, r, fill, more = "") => `<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}"${more && ` ${more}`}/>`;

/** The colour of each thing's rim, and its drawing in several colours, which stand out on white and coloured chat bubbles. */
const things = {
  car: [
    "#8a4208",
    fills([
      [ink, "M5 38h9v6H5zM34 38h9v6h-9z"],
      ["#ff9f2e", "M14 6h20q4 0 5 3l4 12q3 1 3 5v14H2V26q0-4 3-5l4-12q1-3 5-3z"],
      ["#d5f1ff", "M15 11h18l4 10H11z"],
    ]) +
      disc(10, 30, 3.8, "#fff3c4") +
      disc(38, 30, 3.8, "#fff3c4") +
      lines("M19 33h10", 4, "#8a4208"),
  ],
  train: [
    ink,
    fills([
      ["#b9c6d8", "M5 10a4 4 0 0 1 4-5 5 5 0 0 1 9-1 4 4 0 0 1 1 7z", bare],
      [ink, "M8 19l-1-7h9l-1 7z"],
      ["#2fb57c", "M8 19h22v15H4V23q0-4 4-4z"],
      ["#2fb57c", "M28 11h15v23H28z"],
      ["#ffe9a8", "M32 15h8v8h-8z"],
      ["#ff5468", "M25 6h21v5H25z"],
      [ink, "M3 33h42v4H3z"],
    ]) +
      disc(11, 39, 5, "#ff5468") +
      disc(23, 39, 5, "#ff5468") +
      disc(37, 38, 6, "#ff5468") +
      lines("M18 20v12", 3, "#ffc738"),
  ],
  airplane: [
    "#34527e",
    `<g transform="rotate(45 24 24)">${fills([
      ["#ff8a4c", "M24 13l22 15v5l-22-5-22 5v-5zM24 36l9 6v4l-9-2-9 2v-4z"],
      ["#f4f8ff", "M24 0c3 0 5 4 5 9v22l-3 14h-4l-3-14V9c0-5 2-9 5-9z"],
      ["#6fc3ff", "M21 8q3-3 6 0v3h-6z", bare],
    ])}</g>`,
  ],
  cruiseShip: [
    "#23406e",
    fills([
      ["#ff7a45", "M14 3h7v10h-7zM26 3h7v10h-7z"],
      ["#fff", "M9 12h28l3 8H7z"],
      ["#fff", "M5 20h38v9H5z"],
      ["#3d6db8", "M1 29h46l-5 13H8z"],
    ]) +
      `<path d="M12 24.5h26" stroke="#ff9d3b" stroke-width="3.6" stroke-dasharray="0 6"/>` +
      lines("M2 44.5q5-4 11 0t11 0 11 0 11 0", 2.6, "#62c8ff"),
  ],
  sportsCar: [
    "#8f1630",
    lines("M2 21h8M6 21v6", 3, "#8f1630") +
      fills([
        ["#f5394f", "M2 38v-8q0-4 4-4l6-1 7-6q2-2 6-2h5q4 0 7 3l6 5q4 2 4 6v7z"],
        ["#d5f1ff", "M18 26l5-4q1-1 3-1h4q3 0 8 5z"],
        ["#ffd04a", "M40 2l2 5 5 2-5 2-2 5-2-5-5-2 5-2z", `stroke="#e89600" stroke-width="1.6"`],
      ]) +
      disc(12, 38, 6, ink) +
      disc(36, 38, 6, ink) +
      disc(12, 38, 2.2, "#fff", bare) +
      disc(36, 38, 2.2, "#fff", bare),
  ],
  helicopter: [
    "#0f6b4a",
    lines("M23 8v8M5 7h36", 3.4) +
      fills([
        ["#34c98e", "M20 15h8c9 0 17 6 17 14 0 5-3 7-7 7H24c-6 0-9-4-10-9L2 24v-9h4l3 5h8z"],
        ["#d5f1ff", "M30 15c8 1 13 6 14 12H33q-3 0-3-3z"],
      ]) +
      lines("M25 37v5M37 37v5M17 43h26", 3),
  ],
  yacht: [
    "#0d5f78",
    fills([
      ["#fff", "M16 17l4-7h9l5 7z"],
      ["#fff", "M8 27l5-10h22l7 8z"],
      [ink, "M15 24l2-4h16l4 3.5z", bare],
      ["#17bccb", "M2 27l45-4q-5 17-17 17H9q-6-3-7-13z"],
    ]) +
      lines("M5 33l36-2", 2.6, "#fff") +
      lines("M2 44.5q5-4 11 0t11 0 11 0 11 0", 2.6, "#62c8ff"),
  ],
  house: [
    "#8a3f1a",
    fills([
      ["#c9593a", "M33 5h7v12h-7z"],
      ["#fff0cf", "M8 21h32v23H8z"],
      ["#ff7a45", "M24 3l23 21H1z"],
      ["#b5622d", "M20 31h9v13h-9z"],
      ["#7fd0ff", "M12 29h5v6h-5zM32 29h5v6h-5z", `stroke-width="1.4"`],
    ]),
  ],
  firstAid: [
    "#9c1b33",
    lines("M16 12V8q0-4 4-4h8q4 0 4 4v4", 3.6, "#9c1b33") +
      fills([["#ff5468", "M7 11h34q5 0 5 5v23q0 5-5 5H7q-5 0-5-5V16q0-5 5-5z"]]) +
      lines("M24 18v19M14.5 27.5h19", 8, "#fff"),
  ],
  studyTour: [
    "#1d3b66",
    disc(24, 29, 17, "#6cc9ff") +
      fills([
        ["#4fca84", "M9 27q8-2 11 3t-1 8-2 7q-9-4-10-15zM31 26q7-2 9 2-1 8-7 12-5-2-2-6t0-8z", bare],
        ["#4b4380", "M13 13h22v10q-11 5-22 0z"],
        ["#4b4380", "M24 2l22 10-22 9L2 12z"],
      ]) +
      lines("M42 14v12", 3, "#ffc52e"),
  ],
  map: [
    "#16704d",
    fills([
      ["#d9f5c9", "M2 14l14-5 16 5 14-5v30l-14 5-16-5-14 5z"],
      ["#8fdea8", "M16 9l16 5v30l-16-5z"],
    ]) +
      lines("M7 35q5-10 11-5t9-2", 3, "#ff9d3b") +
      fills([["#f5455c", "M31 29q-10-11-10-17a10 10 0 0 1 20 0q0 6-10 17z", `stroke="#8f1630"`]]) +
      disc(31, 12, 3.6, "#fff", bare),
  ],
  calendar: [
    "#8c2436",
    fills([
      ["#fff", "M9 7h30q5 0 5 5v27q0 5-5 5H9q-5 0-5-5V12q0-5 5-5z"],
      ["#ff5468", "M9 7h30q5 0 5 5v7H4v-7q0-5 5-5z"],
    ]) +
      lines("M14 3v8M34 3v8", 4) +
      lines("M14 25h8l-4 5q5 0 5 4.5T14 38M29 27l4-2v14", 3.4),
  ],
  clock: [
    "#4a3a9e",
    lines("M13 40l-4 5M35 40l4 5", 4, "#4a3a9e") +
      fills([["#ffc52e", "M4 17a8 8 0 0 1 13-10zM44 17A8 8 0 0 0 31 7z"]]) +
      disc(24, 26, 18, "#9384fa") +
      disc(24, 26, 12.5, "#fff") +
      lines("M24 18v8l6 4", 3.4),
  ],
  mail: [
    "#a5651a",
    fills([
      ["#ffdf85", "M6 8h36q4 0 4 4v25q0 4-4 4H6q-4 0-4-4V12q0-4 4-4z"],
      ["#fff3cf", "M3 10q1-2 4-2h34q3 0 4 2L27 28q-3 2-6 0z"],
    ]) + disc(24, 27, 5.4, "#f5455c", `stroke="#8f1630"`),
  ],
  briefcase: [
    "#5e3413",
    lines("M16 12V8q0-4 4-4h8q4 0 4 4v4", 3.6, "#5e3413") +
      fills([
        ["#c98a52", "M7 11h34q5 0 5 5v23q0 5-5 5H7q-5 0-5-5V16q0-5 5-5z"],
        ["#a3642f", "M7 11h34q5 0 5 5v9q-22 8-44 0v-9q0-5 5-5z"],
        ["#ffc52e", "M20 24h8v9h-8z"],
      ]),
  ],
  camera: [
    "#272c3d",
    fills([
      ["#dbe3ee", "M15 13l4-7h10l4 7z"],
      ["#5f6a86", "M7 11h34q5 0 5 5v22q0 5-5 5H7q-5 0-5-5V16q0-5 5-5z"],
      ["#ffd75e", "M36 15h6v4h-6z", bare],
    ]) +
      disc(24, 27, 11.5, "#f1f5fb") +
      disc(24, 27, 7, "#4aa8ff") +
      disc(21.5, 24.5, 2, "#fff", bare),
  ],
  computer: [
    ink,
    fills([
      ["#f1f5fb", "M9 5h30q3 0 3 3v26H6V8q0-3 3-3z"],
      ["#3fc7b5", "M10 9h28v21H10z", bare],
      ["#dbe3ee", "M1 34h46q0 7-6 7H7q-6 0-6-7z"],
    ]) + lines("M15 15h12M15 21h18", 3, "#fff"),
  ],
  investment: [
    "#8f1630",
    fills([["#ff5468", "M3 34h10v11H3zM19 26h10v19H19zM35 8h10v37H35z"]]) +
      disc(15, 14, 12, "#ffd04a", `stroke="#8a5215"`) +
      lines("M10.5 8l4.5 5 4.5-5M15 13v8M10.5 15.5h9", 2.8, "#8a5215"),
  ],
};

/**
 * Returns the picture of one entry of `things` as a square. The name must be a key of the table:
 * for an unknown one, the destructuring below throws, which stops the drawing instead of producing
 * an empty picture.
 */
export function thing(name, size) {
  const [rim, drawing] = things[name];
  // The stroke width counts in grid units and shrinks with the picture: at size 24, a unit is half
  // a pixel and the rim one pixel thick.
  return svg(size, size, drawing, {
    viewBox: "0 0 48 48",
    attributes: `stroke="${rim}" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"`,
  });
}
