import { svg } from "../kit/svg.mjs";

const skin = "#ffd257";
const rim = "#8a5215";

/** The palm and fingers of each gesture, as thick strokes. All rims are drawn before the skin, so that the strokes merge into one shape. */
const poses = {
  ok: { palm: "M28 34l3 1", fingers: "M28 27L27 8M34 28l3-18M38 32l8-14", ring: "M24 31c-8 3-15 0-16-6s6-10 12-6c3 2 4 5 5 8" },
  love: { palm: "M22 33h7", fingers: "M17 29L14 8M34 29l3-21M17 35L5 26", knuckles: "M22.5 24v3M28.5 24v3" },
};

export function hand(pose, size) {
  const { palm, fingers, ring, knuckles } = poses[pose];
  const layer = (colour, extra) =>
    `<g stroke="${colour}"><path d="${palm}" stroke-width="${16 + extra}"/><path d="${fingers}" stroke-width="${5 + extra}"/>${ring ? `<path d="${ring}" stroke-width="${4.4 + extra}"/>` : ""}</g>`;
  const detail = knuckles ? `<path d="${knuckles}" stroke="${rim}" stroke-width="2.4"/>` : "";
  return svg(size, size, layer(rim, 5.6) + layer(skin, 0) + detail, {
    viewBox: "-1 -2 53 53",
    attributes: `fill="none" stroke-linecap="round" stroke-linejoin="round"`,
  });
}
