import type { Picture } from "./Picture";
import { svgPicture, svgText } from "./svgPicture";
import { templatePicture } from "./templatePicture";

/** Words in the names of categories, and the subjects whose icons they get. The first match counts. */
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

/** Draws the icon of a service category. A name without a known word gets its first character. */
export function icon(name: string): Picture {
  const subject = subjects.find(([pattern]) => pattern.test(name))?.[1];
  const known = subject && templatePicture(`${subject}.svg`);
  if (known) return known;
  const letter = svgText([...name][0] ?? "", 28, 38, 28, "#fff", `text-anchor="middle" font-weight="700"`);
  return svgPicture({ width: 56, height: 56 }, `<rect width="56" height="56" rx="16" fill="#3f95ff"/>${letter}`);
}
