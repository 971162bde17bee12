import { randomOf } from "../seed/random";
import { ranges, skyline, tea } from "./motifs";
import type { Picture } from "./Picture";
import { svgPicture, words } from "./svgPicture";

const skies = [
  ["#ffd9a8", "#f58e63", "#7b3f61"],
  ["#bfe3ff", "#5a9ff0", "#1f4f9c"],
  ["#d6f3e3", "#54b893", "#155e50"],
  ["#f3e0ff", "#9b86ec", "#43308f"],
] as const;

const thoughts = [
  "时间是复利最好的朋友",
  "把今天的从容，留给明天的自己",
  "稳一点，走得更远",
  "与长期主义者同行",
  "好的配置，是给家人的底气",
  "看清方向，再出发",
];

/** A tall picture to pass on in the morning: a landscape, the poster's title and a thought. */
export function poster(title: string): Picture {
  const random = randomOf(`poster ${title}`);
  const [light, middle, dark] = random.pick(skies);
  const landscape = random.pick([ranges, skyline, tea])(random);
  const characters = [...title].slice(0, 12);
  const size = Math.min(96, Math.floor(600 / Math.max(characters.length, 1)));
  const drawing =
    `<linearGradient id="g" x2="0" y2="1"><stop stop-color="${light}"/><stop offset=".5" stop-color="${middle}"/>` +
    `<stop offset="1" stop-color="${dark}"/></linearGradient>` +
    `<path fill="url(#g)" d="M0 0h750v1334H0z"/><g transform="translate(0 760)scale(2.34375)">${landscape}</g>` +
    `<path fill="${dark}" fill-opacity=".55" d="M0 1180h750v154H0z"/>` +
    words(characters.join(""), 72, 250, size, "#fff", `font-weight="700"`) +
    `<path stroke="#fff" stroke-width="6" stroke-linecap="round" d="M76 306h90"/>` +
    words(random.pick(thoughts), 72, 392, 42, "#fff", `fill-opacity=".92"`);
  return svgPicture({ width: 750, height: 1334 }, drawing);
}
