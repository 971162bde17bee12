/*
 * Each motif is a function that returns SVG elements as a string with no svg tag around them, so
 * the result must be placed inside one. Some motifs vary their shapes with numbers from the
 * generator they are given, while others ignore the argument and return the same picture each
 * time. Later elements paint over earlier ones, and because much of the white is translucent,
 * overlapping layers add up to a brighter tone. The order of the parts therefore matters as much
 * as their coordinates.
 */
import type { Random } from "../seed/random";

/** Draws one subject into 320 by 180, in white of several strengths on the cover's colour. */
export type Motif = (random: Random) => string;

/**
 * Yields attributes and not an element, so it belongs inside a tag. It covers fills only; strokes
 * carry their own stroke-opacity.
 */
const shade = (opacity: number) => `fill="#fff" fill-opacity="${opacity}"`;

/** A city by the water. */
export const skyline: Motif = (random) => {
  // Collects a whole row of houses in one path, so the opacity is written once. Raising `top`
  // makes every house taller by that amount, which lets the back row show above the front one.
  const row = (top: number, opacity: number) => {
    let houses = "";
    // Starts left of the edge so that the row looks cut off and not begun there. There is no
    // update clause because the step depends on the random width; the last house may run past 320.
    for (let x = -8; x < 320;) {
      const width = random.int(20, 40);
      const height = random.int(24, 78);
      // Goes up, across and down again from 150, the line where the water starts. With a height of
      // 30 and a top of 20 this gives v-50 and then v50.
      houses += `M${x} 150v${-height - top}h${width}v${height + top}z`;
      x += width + random.int(2, 8);
    }
    return `<path ${shade(opacity)} d="${houses}"/>`;
  };
  // Both rows must precede the water, and the fainter back row precedes the front one. The
  // template also draws its random numbers from left to right, so moving a part changes which
  // numbers the others get.
  return `<circle cx="${random.int(210, 270)}" cy="48" r="20" ${shade(0.5)}/>${row(20, 0.16)}${row(0, 0.3)}<path ${shade(0.14)} d="M0 150h320v30H0z"/>`;
};

/** A value that rises over the months. */
export const growth: Motif = (random) => {
  // The trend climbs 10 per point, but the jitter can outweigh it: a first point at 138 - 9 = 129
  // may be followed by one at 128 + 9 = 137, a dip of 8. `as const` keeps each pair a tuple, so x
  // and y are typed as numbers.
  const points = Array.from({ length: 9 }, (_, index) => [index * 40, 138 - index * 10 - random.int(-9, 9)] as const);
  // Leaves out the leading M because the string is used twice, once closed along the bottom as an
  // area and once open as the line.
  const course = points.map(([x, y]) => `${x} ${y}`).join("L");
  // Each bar is 18 wide, centred on its point, and starts 34 below the curve so that the two never
  // touch.
  const bars = points.map(([x, y]) => `M${x - 9} 180V${y + 34}h18V180z`).join("");
  // Marks the last point but one, at x 280, since a ring of radius 14 around the final point at
  // 320 would be cut by the edge. The fixed length of 9 is what makes the `!` hold.
  const [lastX, lastY] = points[7]!;
  return (
    `<path stroke="#fff" stroke-opacity=".14" d="M0 45h320M0 90h320M0 135h320"/><path ${shade(0.16)} d="${bars}"/>` +
    `<path ${shade(0.12)} d="M${course}V180H0z"/><path fill="none" stroke="#fff" stroke-width="4" stroke-linejoin="round" d="M${course}"/>` +
    `<circle cx="${lastX}" cy="${lastY}" r="7" fill="#fff"/><circle cx="${lastX}" cy="${lastY}" r="14" ${shade(0.25)}/>`
  );
};

/** Savings out of which something grows. */
export const coins: Motif = (random) => {
  const stacks = [70, 120, 170, 220].map((x, index) => {
    // The index adds one coin per stack and the random part at most one more, so a stack may equal
    // its left neighbour but never be lower.
    const height = 2 + index + random.int(0, 1);
    // Coins are 10 high and 12 apart, which leaves a gap of 2; the tone alternates between 0.42
    // and 0.62 by level.
    return Array.from(
      { length: height },
      (_, level) => `<rect x="${x}" y="${138 - level * 12}" width="40" height="10" rx="5" ${shade(0.42 + (level % 2) * 0.2)}/>`,
    ).join("");
  });
  // The stem stands at 272, to the right of the last stack, which ends at 260. After the first z
  // the pen is back at 272 108, so `m0-14` starts the second leaf at 272 94.
  const sprout = `<path stroke="#fff" stroke-width="4" stroke-linecap="round" d="M272 148v-52"/><path fill="#fff" fill-opacity=".85" d="M272 108c-2-18-16-24-30-22 1 14 12 24 30 22zm0-14c0-18 12-28 28-28 0 16-10 28-28 28z"/>`;
  return `${stacks.join("")}${sprout}<path ${shade(0.2)} d="M40 150h260v4H40z"/>`;
};

/** A home under an umbrella. */
export const shelter: Motif = () =>
  `<path ${shade(0.85)} d="M160 34c46 0 78 26 82 62-8-8-20-8-27 0-8-8-20-8-28 0-7-8-20-8-27 0-8-8-20-8-27 0-8-8-20-8-28 0-7-8-19-8-27 0 4-36 36-62 82-62z"/>` +
  `<path stroke="#fff" stroke-width="5" stroke-linecap="round" d="M160 24v10M160 98v18"/>` +
  `<path ${shade(0.4)} d="m160 108 36 26v32h-72v-32z"/><path ${shade(0.7)} d="M152 146h16v20h-16z"/>` +
  `<path ${shade(0.2)} d="M60 166h200v4H60z"/>`;

/** A shield that has held. */
export const shield: Motif = () =>
  `<path ${shade(0.18)} d="M160 14c28 20 56 26 80 27v56c0 46-34 69-80 87-46-18-80-41-80-87V41c24-1 52-7 80-27z"/>` +
  `<path ${shade(0.85)} d="M160 34c22 16 42 20 60 21v42c0 35-25 52-60 66-35-14-60-31-60-66V55c18-1 38-5 60-21z"/>` +
  `<path fill="none" stroke="#000" stroke-opacity=".22" stroke-width="9" stroke-linecap="round" stroke-linejoin="round" d="m134 98 19 19 35-38"/>`;

/** A heart and its beat. */
export const heart: Motif = () =>
  `<path ${shade(0.85)} d="M160 158c-46-31-74-57-74-88 0-22 17-38 38-38 15 0 28 8 36 20 8-12 21-20 36-20 21 0 38 16 38 38 0 31-28 57-74 88z"/>` +
  `<path fill="none" stroke="#000" stroke-opacity=".22" stroke-width="6" stroke-linecap="round" stroke-linejoin="round" d="M106 90h28l11-22 17 42 13-29 6 9h33"/>`;

/** Parents with their child. */
export const family: Motif = () => {
  // `x` is the middle of a figure 60 wide. The values 122 and 198 lie 38 to either side of 160,
  // where the child stands.
  const parent = (x: number) =>
    `<circle cx="${x}" cy="58" r="17" ${shade(0.55)}/><path ${shade(0.55)} d="M${x - 30} 156v-42c0-20 12-32 30-32s30 12 30 32v42z"/>`;
  // The child comes after the parents and is fully opaque, so it covers the inner edges of both
  // and the gap of 16 between them.
  return (
    `${parent(122)}${parent(198)}<circle cx="160" cy="95" r="13" fill="#fff"/>` +
    `<path fill="#fff" d="M138 156v-20c0-15 9-23 22-23s22 8 22 23v20z"/><path ${shade(0.25)} d="M70 160h180v4H70z"/>`
  );
};

/** Mountains one behind the other. */
export const ranges: Motif = (random) => {
  const range = (base: number, opacity: number) => {
    // Odd points become summits and even ones valleys. The two random ranges don't overlap, so the
    // zigzag survives every draw. Six points, 64 apart, span exactly 0 to 320.
    const peaks = Array.from(
      { length: 6 },
      (_, index) => `${index * 64} ${base - (index % 2 ? random.int(34, 62) : random.int(0, 16))}`,
    ).join("L");
    return `<path ${shade(opacity)} d="M0 180L${peaks}L320 180z"/>`;
  };
  // Goes from far to near with a lower base each time. Every range is filled down to 180, so at
  // the bottom the three opacities combine to about 0.59.
  return `<circle cx="${random.int(60, 250)}" cy="52" r="22" ${shade(0.65)}/>${range(116, 0.18)}${range(142, 0.24)}${range(170, 0.34)}`;
};

/** The world and what circles it. */
export const globe: Motif = () =>
  `<g fill="none" stroke="#fff" stroke-width="2.5" stroke-opacity=".7"><circle cx="160" cy="92" r="56"/>` +
  `<ellipse cx="160" cy="92" rx="24" ry="56"/><path d="M104 92h112M112 64h96M112 120h96"/></g>` +
  `<ellipse cx="160" cy="92" rx="100" ry="26" transform="rotate(-18 160 92)" fill="none" stroke="#fff" stroke-opacity=".4" stroke-width="2"/>` +
  `<circle cx="254" cy="62" r="7" fill="#fff"/><circle cx="72" cy="126" r="4" fill="#fff"/>`;

/** A talk before an audience. */
export const lecture: Motif = (random) => {
  // Shoulders are 32 wide at a spacing of 39, so the row runs from 8 to 313 and stays inside the
  // picture. Only the heads move up or down; the shoulders stay put.
  const heads = Array.from({ length: 8 }, (_, index) => {
    const [x, y] = [24 + index * 39, 158 + random.int(-3, 3)];
    return `<circle cx="${x}" cy="${y}" r="9" ${shade(0.5)}/><path ${shade(0.5)} d="M${x - 16} 180c0-9 7-13 16-13s16 4 16 13z"/>`;
  });
  return (
    `<rect x="70" y="26" width="140" height="84" rx="4" ${shade(0.85)}/>` +
    `<path stroke="#000" stroke-opacity=".18" stroke-width="5" stroke-linecap="round" d="M86 48h64M86 64h44"/>` +
    `<path fill="none" stroke="#000" stroke-opacity=".25" stroke-width="4" stroke-linejoin="round" d="m146 94 16-14 12 8 22-24"/>` +
    `<circle cx="246" cy="62" r="12" ${shade(0.9)}/><path ${shade(0.9)} d="M226 124V96c0-12 8-18 20-18s20 6 20 18v28z"/>${heads.join("")}`
  );
};

/** Somebody at the microphone, on the air. */
export const studio: Motif = () =>
  `<g fill="none" stroke="#fff" stroke-width="3" stroke-linecap="round" stroke-opacity=".45">` +
  `<path d="M92 50c-16 22-16 50 0 72M70 38c-24 30-24 66 0 96M228 50c16 22 16 50 0 72M250 38c24 30 24 66 0 96"/></g>` +
  `<circle cx="160" cy="66" r="27" ${shade(0.9)}/><path ${shade(0.9)} d="M104 180c0-46 20-72 56-72s56 26 56 72z"/>` +
  `<rect x="188" y="96" width="15" height="26" rx="7.5" fill="#232c3d" fill-opacity=".7"/>` +
  `<path stroke="#232c3d" stroke-opacity=".7" stroke-width="4" d="M195 122v58"/>`;

/** Books, and a cap on top of them. */
export const books: Motif = () =>
  `<rect x="92" y="138" width="136" height="20" rx="3" ${shade(0.8)}/>` +
  `<rect x="102" y="116" width="120" height="20" rx="3" ${shade(0.5)}/>` +
  `<rect x="88" y="94" width="126" height="20" rx="3" ${shade(0.65)}/>` +
  `<path fill="#fff" d="m156 30 66 26-66 26-66-26z"/><path ${shade(0.75)} d="M120 72v16c16 12 56 12 72 0V72l-36 14z"/>` +
  `<path stroke="#fff" stroke-width="3" d="M216 58v28"/><circle cx="216" cy="90" r="4" fill="#fff"/>` +
  `<path ${shade(0.2)} d="M60 158h200v4H60z"/>`;

/** Tea for two. */
export const tea: Motif = () =>
  `<path ${shade(0.85)} d="M104 88h70v26c0 20-14 32-35 32s-35-12-35-32z"/>` +
  `<path fill="none" stroke="#fff" stroke-opacity=".85" stroke-width="7" d="M174 96c22-4 22 28-3 28"/>` +
  `<path ${shade(0.5)} d="M206 108h44v16c0 13-9 22-22 22s-22-9-22-22z"/><path ${shade(0.3)} d="M80 150h186v6H80z"/>` +
  `<path fill="none" stroke="#fff" stroke-opacity=".5" stroke-width="4" stroke-linecap="round" d="M124 74c-8-10 8-14 0-26M146 74c-8-10 8-14 0-26M228 96c-5-7 5-10 0-18"/>`;
