import type { Picture } from "./Picture";
import { svgPicture, words } from "./svgPicture";
import { templatePicture } from "./templatePicture";

/** What a category's name speaks of, and the subject whose icon it gets; the first that fits counts. */
const subjects: [words: RegExp, subject: string][] = [
  [/银行/, "trust"],
  [/保险|保单/, "insurance"],
  [/固定收益|信托|固收/, "reservation"],
  [/证券|股权|私募/, "securities"],
  [/基金/, "fund"],
  [/事务|法律|移民|税务/, "affairs"],
  [/海外|全球|香港/, "overseas"],
  [/资产|配置/, "strategy"],
];

/** The icon of a service category. */
export function icon(name: string): Picture {
  const subject = subjects.find(([pattern]) => pattern.test(name))?.[1];
  const known = subject && templatePicture(`${subject}.svg`);
  if (known) return known;
  const letter = words([...name][0] ?? "", 28, 38, 28, "#fff", `text-anchor="middle" font-weight="700"`);
  return svgPicture({ width: 56, height: 56 }, `<rect width="56" height="56" rx="16" fill="#3f95ff"/>${letter}`);
}
