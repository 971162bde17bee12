import { seededRandom } from "../seed/random";
import type { Picture } from "./Picture";
import { gradient, svgPicture } from "./svgPicture";

const colours = [
  ["#3f9bff", "#0a5bd3"],
  ["#f2a24b", "#d9661f"],
  ["#35b8a0", "#0d7a68"],
  ["#9a83f2", "#5b3fcb"],
] as const;

/** White symbols. One of them is drawn on the enterprise's colour. */
const symbols = [
  `<path fill="#fff" d="M50 18 80 34v32L50 82 20 66V34zm0 13L31 41v18l19 10 19-10V41z"/><circle cx="50" cy="50" r="7" fill="#fff"/>`,
  `<path fill="#fff" d="M20 70c4-26 18-42 40-48-8 12-9 22-3 30 6 9 16 12 25 12-12 12-42 16-62 6z"/>` +
    `<path fill="#fff" fill-opacity=".55" d="M62 24c12 4 19 14 20 30-12-2-22-10-20-30z"/>`,
  `<path fill="#fff" d="M24 76V46l14-8v38zM43 76V34l14-9v51zM62 76V22l14 8v46z"/>`,
  `<path fill="#fff" d="M50 20a30 30 0 0 1 30 30H64a14 14 0 0 0-14-14z"/>` +
    `<path fill="#fff" fill-opacity=".75" d="M80 50a30 30 0 0 1-30 30V64a14 14 0 0 0 14-14z"/>` +
    `<path fill="#fff" fill-opacity=".5" d="M50 80a30 30 0 0 1-30-30h16a14 14 0 0 0 14 14z"/>` +
    `<path fill="#fff" fill-opacity=".9" d="M20 50a30 30 0 0 1 30-30v16a14 14 0 0 0-14 14z"/>`,
];

export function logo(enterprise: string): Picture {
  const random = seededRandom(`logo of ${enterprise}`);
  const [from, to] = random.pick(colours);
  const drawing = `${gradient("g", from, to, "across")}<rect width="100" height="100" rx="20" fill="url(#g)"/>${random.pick(symbols)}`;
  return svgPicture({ width: 160, height: 160 }, drawing, { width: 100, height: 100 });
}
