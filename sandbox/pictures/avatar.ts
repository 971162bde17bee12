import { isPersonsName, isWomansName } from "../seed/names";
import { seededRandom, type Random } from "../seed/random";
import type { Picture } from "./Picture";
import { gradient, svgPicture } from "./svgPicture";

const grounds = [
  ["#cfe3ff", "#9cc3fb"],
  ["#ffe0c7", "#ffbf91"],
  ["#cdf1df", "#94dbb6"],
  ["#e2dcff", "#bdb0f8"],
  ["#ffd9e2", "#fba9bd"],
  ["#fdeeb9", "#f8d56b"],
] as const;
const skins = ["#ffe0c6", "#fbd3b2", "#f3c29b"];
const hairColours = ["#2b2a33", "#3d2f2a", "#4b3a33"];
const clothes = ["#3f6fb5", "#2f8f83", "#b5533f", "#6a59b8", "#394a63", "#c98b2b"];

/** Draws a face for a person's name, and an animal, a flower or a landscape for a nickname. */
export function avatar(name: string): Picture {
  const random = seededRandom(`avatar of ${name}`);
  const [from, to] = random.pick(grounds);
  const drawing = isPersonsName(name) ? face(random, isWomansName(name)) : random.pick([hills, cat, flower, moon])();
  const ground = `${gradient("g", from, to)}<path fill="url(#g)" d="M0 0h100v100H0z"/>`;
  return svgPicture({ width: 160, height: 160 }, ground + drawing, { width: 100, height: 100 });
}

function face(random: Random, isWoman: boolean): string {
  const [skin, hair, coat] = [random.pick(skins), random.pick(hairColours), random.pick(clothes)];
  const behind = isWoman
    ? random.pick([`<path fill="${hair}" d="M27 46c0-20 10-28 23-28s23 8 23 28c0 14 2 22 5 30H22c3-8 5-16 5-30z"/>`, bun(hair)])
    : "";
  const fringe = isWoman
    ? `<path fill="${hair}" d="M31 46c-1-16 7-25 19-25s20 9 19 25c-8-2-14-7-17-14-4 8-11 13-21 14z"/>`
    : random.pick([
        `<path fill="${hair}" d="M30 45c-3-17 6-27 21-27 14 0 22 9 19 27l-3-1c0-6-2-10-5-12-8 3-20 3-26-1-2 4-3 8-3 13z"/>`,
        `<path fill="${hair}" d="M30 45c-2-14 4-25 16-27 10-2 26 3 24 27l-3-1c-1-5-2-8-4-10-10 1-20-2-26-7-3 5-4 11-4 17z"/>`,
      ]);
  const glasses = random.chance(0.3)
    ? `<g fill="none" stroke="#48505e" stroke-width="1.5"><circle cx="42" cy="49" r="6"/><circle cx="58" cy="49" r="6"/><path d="M48 49h4"/></g>`
    : "";
  return (
    behind +
    `<path fill="${coat}" d="M14 100c1-17 12-24 27-26h18c15 2 26 9 27 26z"/><path fill="#fff" d="m41 74 9 12 9-12-9-3z"/>` +
    `<path fill="${skin}" d="M43 62h14v11c0 4-3 7-7 7s-7-3-7-7z"/>` +
    `<path fill="${skin}" d="M32 46c0-15 7-22 18-22s18 7 18 22-8 25-18 25-18-10-18-25z"/>` +
    fringe +
    `<circle cx="42" cy="49" r="2" fill="#2b2a33"/><circle cx="58" cy="49" r="2" fill="#2b2a33"/>${glasses}` +
    `<path d="M45 59c3 3 7 3 10 0" fill="none" stroke="#b4573f" stroke-width="1.8" stroke-linecap="round"/>`
  );
}

const bun = (hair: string) =>
  `<circle cx="50" cy="15" r="8" fill="${hair}"/><path fill="${hair}" d="M29 48c-2-19 8-29 21-29s23 10 21 29l-4 8H33z"/>`;

const hills = () =>
  `<circle cx="68" cy="32" r="11" fill="#fff6d8"/><path fill="#6fae9a" d="M0 72 28 40l20 24 16-16 36 34v18H0z"/>` +
  `<path fill="#4d8c7c" d="M0 84c20-14 44-12 60-4s30 4 40 0v20H0z"/>`;

const cat = () =>
  `<path fill="#fff" d="M24 82V34l13 10c8-3 18-3 26 0l13-10v48z"/><circle cx="40" cy="60" r="3.5" fill="#3d4656"/>` +
  `<circle cx="60" cy="60" r="3.5" fill="#3d4656"/>` +
  `<path fill="#f28b82" d="M47 67h6l-3 4z"/>` +
  `<path d="M50 71c0 5-7 5-8 2m8-2c0 5 7 5 8 2M20 64l12 2m-12 8 12-3m48-7-12 2m12 8-12-3" fill="none" stroke="#3d4656" stroke-width="1.6" stroke-linecap="round"/>`;

const flower = () => {
  const petals = [0, 60, 120, 180, 240, 300]
    .map((turn) => `<ellipse cx="50" cy="28" rx="10" ry="15" transform="rotate(${turn} 50 46)"/>`)
    .join("");
  return `<path d="M50 46v50" stroke="#5a9f6b" stroke-width="5"/><path fill="#5a9f6b" d="M50 84c4-14 16-18 26-16-2 12-14 18-26 16z"/><g fill="#fff">${petals}</g><circle cx="50" cy="46" r="9" fill="#f6b93b"/>`;
};

const moon = () =>
  `<path fill="#fff" fill-opacity=".92" d="M62 20a32 32 0 1 0 18 46 27 27 0 0 1-18-46z"/>` +
  `<path fill="#fff" d="m76 26 2 5 5 2-5 2-2 5-2-5-5-2 5-2zM28 20l1.5 3.500L33 25l-3.5 1.500L28 30l-1.5-3.500L23 25l3.5-1.500z"/>`;
