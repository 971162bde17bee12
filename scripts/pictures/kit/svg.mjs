export function svg(width, height, body, { viewBox = `0 0 ${width} ${height}`, attributes = "" } = {}) {
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="${viewBox}"${attributes && ` ${attributes}`}>${body}</svg>\n`;
}

/** Rounds to two decimals, because no display shows more. */
export function rounded(number) {
  return String(Math.round(number * 100) / 100);
}

/** A gradient from the top left to the bottom right, or in the direction "down" or "right". */
export function gradient(id, from, to, direction = "diagonal") {
  const end = direction === "down" ? `x2="0" y2="1"` : direction === "right" ? "" : `x2="1" y2="1"`;
  return `<linearGradient id="${id}"${end && ` ${end}`}><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`;
}
