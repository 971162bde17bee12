/** The colours of the pictures. In the themed pictures, the theme's colour replaces `brand`. */
export const palette = {
  brand: "#007aff",
  ink: "#333",
  grey: "#969696",
  pale: "#c4c8cf",
  white: "#fff",
  red: "#e3334c",
  orange: "#ff8739",
  gold: "#f5b133",
  green: "#1fb774",
  wechat: "#07c160",
  qq: "#2e9df7",
  teal: "#13b5b1",
  violet: "#7a6bf2",
  pink: "#f5678f",
};

/** Mixes a colour with white, for example for the upper end of a gradient. */
export function lighter(colour, share = 0.32) {
  const digits = colour
    .slice(1)
    .replace(/^(.)(.)(.)$/, "$1$1$2$2$3$3")
    .match(/../g);
  const mixed = digits.map((pair) => Math.round(Number.parseInt(pair, 16) * (1 - share) + 255 * share));
  return `#${mixed.map((value) => value.toString(16).padStart(2, "0")).join("")}`;
}
