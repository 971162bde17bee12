import { image } from "@/common/image";

/** The flight of one icon. Distances are in px from the point that is held. */
export interface Flight {
  picture: string;
  right: number;
  down: number;
}

const { bang } = image.talent;
const pictures = [
  bang.iconStar2,
  bang.icon666,
  bang.iconApplause,
  bang.iconFabulous,
  bang.iconFlower,
  bang.iconHead,
  bang.iconHeart,
  bang.iconLaugh,
  bang.iconRainbow,
  bang.iconStar1,
  bang.iconYe,
];
/** Number of icons used so far. It is shared by all bursts. */
let usedIcons = 0;

const ICONS_IN_A_WAVE = 5;
const MIN_RADIUS = 300;
const LEFT_SHARE = 0.7;

/** Returns the icons of a wave. The higher `weight` is, from 0 to 10, the further they fly. */
export function newWave(weight: number): Flight[] {
  const radius = MIN_RADIUS * (1 + weight / 10);
  return Array.from({ length: ICONS_IN_A_WAVE }, () => {
    const rise = radius * (0.2 + 0.8 * Math.random());
    const side = Math.sqrt(radius ** 2 - rise ** 2);
    return { picture: pictures[usedIcons++ % pictures.length]!, right: Math.random() < LEFT_SHARE ? -side : side, down: -rise / 2 };
  });
}
