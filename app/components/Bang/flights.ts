import { image } from "@/common/image";

/** One icon's way out of the burst, in layout units from the point that is held. */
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
/** All bursts take their icons from one round. */
let taken = 0;

const ICONS_IN_A_WAVE = 5;
const NEAREST = 300;
const LEFT_SHARE = 0.7;

/** The longer somebody holds, the more weight a wave has, from 0 to 10, and the further it flies. */
export function newWave(weight: number): Flight[] {
  const radius = NEAREST * (1 + weight / 10);
  return Array.from({ length: ICONS_IN_A_WAVE }, () => {
    const rise = radius * (0.2 + 0.8 * Math.random());
    const side = Math.sqrt(radius ** 2 - rise ** 2);
    return { picture: pictures[taken++ % pictures.length]!, right: Math.random() < LEFT_SHARE ? -side : side, down: -rise / 2 };
  });
}
