import { place } from "../kit/glyph.mjs";
import { svg } from "../kit/svg.mjs";

/** A round button over a picture: white on a dark, translucent disc. */
export function glassButton(name, size) {
  const half = size / 2;
  const rim = `<circle cx="${half}" cy="${half}" r="${half - 1}" fill="#000" fill-opacity=".45" stroke="#fff" stroke-width="1.5"/>`;
  return svg(size, size, rim + place(name, "fill", half, half, size * 0.5, "#fff"));
}

/** The back arrow above a picture or a video. A soft rim keeps it visible on bright ones. */
export function backOver(size) {
  const caret = (colour, width) => `<path d="M14 3 6 11l8 8" stroke="${colour}" stroke-width="${width}"/>`;
  return svg(size, size, caret("#0002", 6) + caret("#0003", 4) + caret("#fff", 2), {
    viewBox: "0 0 22 22",
    attributes: `fill="none" stroke-linecap="round" stroke-linejoin="round"`,
  });
}

/** Bars that rise and fall while something plays. */
export function playingBars(size, colour) {
  const bars = [
    [2, 0.9, "4;14;4"],
    [7, 0.7, "12;5;12"],
    [12, 1.1, "7;15;7"],
  ].map(([x, seconds, heights]) => {
    const tops = heights
      .split(";")
      .map((height) => 17 - Number(height))
      .join(";");
    const [height] = heights.split(";");
    return (
      `<rect x="${x}" y="${17 - Number(height)}" width="3" height="${height}" rx="1.5">` +
      `<animate attributeName="height" values="${heights}" dur="${seconds}s" repeatCount="indefinite"/>` +
      `<animate attributeName="y" values="${tops}" dur="${seconds}s" repeatCount="indefinite"/></rect>`
    );
  });
  return svg(size, size, bars.join(""), { viewBox: "0 0 18 18", attributes: `fill="${colour}"` });
}

/** The sign of a running download: an animated arrow that falls into a tray. */
export function downloading(size, colour) {
  const body =
    `<path d="M4 18v3h16v-3" fill="none" stroke="${colour}" stroke-width="1.8" stroke-linecap="round" stroke-linejoin="round"/>` +
    `<path d="M12 3v11m-4.5-4.5L12 14l4.5-4.5" fill="none" stroke="${colour}" stroke-width="1.8" stroke-linecap="round" stroke-linejoin="round">` +
    `<animateTransform attributeName="transform" type="translate" values="0-3;0 2" dur="1s" repeatCount="indefinite"/>` +
    `<animate attributeName="opacity" values="0;1;1;0" dur="1s" repeatCount="indefinite"/></path>`;
  return svg(size, size, body, { viewBox: "0 0 24 24" });
}
