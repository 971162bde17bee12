import { image } from "@/common/image";

/** A medal, and the minimum number of visitors for it. */
export interface MedalTier {
  visitors: number;
  title: string;
  icon: string;
  /** False if the picture already contains the title. */
  showTitle: boolean;
}

const { honor } = image.talent;

/** Each tier ends where the next one begins. */
export const rankSort: readonly MedalTier[] = [
  { visitors: 5, title: "初有小成", icon: honor.level1, showTitle: false },
  { visitors: 20, title: "展业新贵", icon: honor.level2, showTitle: false },
  { visitors: 50, title: "展业能手", icon: honor.level3, showTitle: false },
  { visitors: 100, title: "展业高手", icon: honor.level4, showTitle: false },
  { visitors: 200, title: "展业大神", icon: honor.level5, showTitle: false },
  { visitors: 500, title: "最勤奋理财师", icon: honor.level6, showTitle: true },
  { visitors: 800, title: "最爱岗敬业理财师", icon: honor.level7, showTitle: true },
  { visitors: 1000, title: "最懂客户理财师", icon: honor.level8, showTitle: true },
];

/** The last tier ends below this number of visitors. */
export const MAX_VISITORS = 99999;
