import type { Random } from "../seed/random";
import type { Size } from "./Picture";
import { cloudPath, colours, placed } from "./shapes";
import { gradient } from "./svgPicture";

interface Light {
  sky: readonly [top: string, bottom: string];
  far: string;
  near: string;
  ground: string;
}

const days: readonly Light[] = [
  { sky: ["#e6f0ff", "#c3dbff"], far: "#b3d0fc", near: "#9dc1f8", ground: "#8db5f3" },
  { sky: ["#e3f7f0", "#c0ead9"], far: "#abdfc9", near: "#94d3b8", ground: "#83c8aa" },
  { sky: ["#fff2e4", "#ffdcbd"], far: "#fccda5", near: "#f8bd8d", ground: "#f0ae7a" },
  { sky: ["#f1edff", "#d9d0fd"], far: "#cabffa", near: "#b8abf4", ground: "#a99bec" },
  { sky: ["#fff6dd", "#fbe5ab"], far: "#f5d88f", near: "#eecb75", ground: "#e6be60" },
  { sky: ["#ffeef0", "#fdd2d8"], far: "#f9c0c9", near: "#f4acb8", ground: "#ec9cab" },
  { sky: ["#e1f6f9", "#b9e5ec"], far: "#a3dae3", near: "#8accd8", ground: "#78bfcc" },
];

const night: Light = { sky: ["#2c3b78", "#4f63ad"], far: "#41549b", near: "#364889", ground: "#2b3a74" };

export interface Terrain extends Size {
  /** The top of the ground. */
  floor: number;
}

interface Glow {
  x: number;
  y: number;
  radius: number;
}

/** Draws sky, backdrop and ground in shades of one pale colour, or at night. `ink` is the colour for words on it. */
export function landscape(terrain: Terrain & { glow: Glow }, random: Random, isNight = false): { drawing: string; ink: string } {
  const { width, height, floor, glow } = terrain;
  const light = isNight ? night : random.pick(days);
  const drawing =
    `${gradient("g", ...light.sky)}<path fill="url(#g)" d="M0 0h${width}v${height}H0z"/>` +
    `<circle cx="${glow.x}" cy="${glow.y}" r="${glow.radius}" fill="#fff" fill-opacity="${isNight ? 0.06 : 0.38}"/>` +
    random.pick([hills, towers, clouds])(terrain, light, random) +
    `<path fill="${light.ground}" d="M0 ${floor - 5}h${width}V${height}H0z"/>${[0.3, 0.62].map((part) => wave(terrain, part)).join("")}`;
  return { drawing, ink: isNight ? colours.cream : colours.ink };
}

function wave({ width, height, floor }: Terrain, part: number): string {
  const bend = width / 20;
  return `<path fill="#fff" fill-opacity=".13" d="M0 ${floor + (height - floor) * part}q${width / 4} ${bend} ${width / 2} 0t${width / 2} 0V${height}H0z"/>`;
}

type Backdrop = (terrain: Terrain, light: Light, random: Random) => string;

const hills: Backdrop = ({ width, floor }, { far, near }, random) => {
  const range = (colour: string, height: number) => {
    const [start, peak, valley, last] = [0.5, 1.3, 0.3, 1.2].map((part) => floor - height * part - random.int(0, 14));
    const [x1, x2, x3, x4] = [0.16, 0.3, 0.48, 0.8].map((part) => width * part);
    return `<path fill="${colour}" d="M0 ${start}C${x1} ${peak} ${x2} ${peak} ${x3} ${valley}S${x4} ${last} ${width} ${start}V${floor}H0z"/>`;
  };
  return cloud(width * 0.12, floor - 140, 0.9) + cloud(width * 0.84, floor - 116, 0.6) + range(far, 76) + range(near, 34);
};

const towers: Backdrop = ({ width, floor }, { far, near }, random) => {
  const row = (colour: string, lowest: number, highest: number) => {
    let houses = "";
    for (let x = -random.int(0, 16); x < width; x += random.int(22, 40)) {
      houses += `M${x} ${floor}v${-random.int(lowest, highest)}h${random.int(18, 30)}V${floor}z`;
    }
    return `<path fill="${colour}" d="${houses}"/>`;
  };
  return cloud(width * 0.08, floor - 150, 0.7) + row(far, 34, 84) + row(near, 12, 40);
};

const clouds: Backdrop = ({ width, floor }, { far, near }, random) => {
  const rise = (colour: string, height: number) =>
    `<path fill="${colour}" d="M0 ${floor - height}q${width / 4} ${-height * 1.4} ${width / 2} ${-height / 4}t${width / 2} 0V${floor}H0z"/>`;
  const sky = [0.02, 0.24, 0.7, 0.9].map((part, index) => cloud(width * part, floor - random.int(70, 160), index % 2 ? 0.6 : 1));
  return sky.join("") + rise(far, 22) + rise(near, 10);
};

const cloud = (x: number, y: number, scale: number) => placed(`<path fill="#fff" fill-opacity=".55" d="${cloudPath}"/>`, x, y, scale);
