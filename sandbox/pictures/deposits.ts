import { savings } from "./motifs/money";
import type { Picture } from "./Picture";
import { gradient, svgPicture, svgText } from "./svgPicture";

interface Deposit {
  name: string;
  /** The yearly interest, in percent. */
  rate: string;
  term: string;
  least: string;
  note: string;
}

const groups: readonly [title: string, deposits: readonly Deposit[]][] = [
  [
    "定期存款",
    [
      { name: "云桥银行 安心存", rate: "1.45", term: "1年", least: "1万元", note: "到期自动转存" },
      { name: "海岸银行 稳盈存", rate: "1.60", term: "2年", least: "5万元", note: "可部分提前支取一次" },
      { name: "松江商业银行 岁岁存", rate: "1.90", term: "3年", least: "1万元", note: "按年付息" },
    ],
  ],
  [
    "大额存单",
    [
      { name: "天维银行 第6期", rate: "1.75", term: "1年", least: "20万元", note: "可转让" },
      { name: "海岸银行 第9期", rate: "1.95", term: "2年", least: "20万元", note: "可转让，可质押" },
      { name: "云桥银行 第4期", rate: "2.15", term: "3年", least: "30万元", note: "按月付息，可转让" },
    ],
  ],
  [
    "通知存款",
    [
      { name: "天维银行 七天通", rate: "0.75", term: "7天", least: "5万元", note: "支取前七天通知" },
      { name: "松江商业银行 随心存", rate: "0.45", term: "1天", least: "5万元", note: "支取前一天通知" },
    ],
  ],
];

const steps = ["选择银行和期限", "在线开立二类账户", "从本人银行卡转入", "到期本息自动转回"];
const notes = ["本金和利息合计50万元以内，依法全额偿付", "利率以办理当日银行公布的为准", "提前支取的部分按活期利率计息"];

const WIDTH = 750;
const CARD = 248;

/** Draws the enterprise's page about bank deposits. The picture is several screens high. */
export function deposits(title: string): Picture {
  const parts: [height: number, drawing: string][] = [
    [470, head(title)],
    ...groups.flatMap(([name, rows]) => [[110, heading(name)], ...rows.map((row) => [CARD + 24, card(row)])] as [number, string][]),
    [110, heading("四步存入")],
    [steps.length * 96 + 30, steps.map((step, index) => numbered(step, index)).join("")],
    [110, heading("存款须知")],
    [notes.length * 60 + 70, notes.map((note, index) => svgText(`· ${note}`, 40, 34 + index * 60, 28, "#5c6675")).join("")],
  ];
  let height = 0;
  const drawn = parts.map(([own, drawing]) => {
    const placed = `<g transform="translate(0 ${height})">${drawing}</g>`;
    height += own;
    return placed;
  });
  return svgPicture({ width: WIDTH, height }, `<path fill="#f3f6fb" d="M0 0h${WIDTH}v${height}H0z"/>${drawn.join("")}`);
}

const head = (title: string) =>
  `${gradient("g", "#3b82f6", "#1d4fb8", "across")}<path fill="url(#g)" d="M0 0h${WIDTH}v430H0z"/>` +
  `<g transform="translate(478 166)scale(1.3)">${savings}</g>` +
  svgText(title, 40, 150, 64, "#fff", `font-weight="700"`) +
  svgText("安全 · 灵活 · 可靠", 40, 216, 34, "#fff", `fill-opacity=".9"`) +
  svgText("四家合作银行，受存款保险保障", 40, 270, 28, "#fff", `fill-opacity=".75"`);

const heading = (name: string) => `<path fill="#1d5fd6" d="M40 42h8v36h-8z"/>${svgText(name, 64, 74, 38, "#1f2a3d", `font-weight="700"`)}`;

const card = ({ name, rate, term, least, note }: Deposit) =>
  `<rect x="30" width="690" height="${CARD}" rx="16" fill="#fff"/>` +
  svgText(name, 60, 62, 32, "#1f2a3d", `font-weight="700"`) +
  svgText(`${rate}%`, 60, 150, 56, "#e5484d", `font-weight="700"`) +
  svgText("年利率", 60, 196, 26, "#8a94a6") +
  svgText(term, 320, 146, 38, "#1f2a3d") +
  svgText("期限", 320, 196, 26, "#8a94a6") +
  svgText(least, 500, 146, 38, "#1f2a3d") +
  svgText("起存金额", 500, 196, 26, "#8a94a6") +
  svgText(note, 690, 62, 26, "#1d5fd6", `text-anchor="end"`);

const numbered = (step: string, index: number) =>
  `<circle cx="76" cy="${36 + index * 96}" r="30" fill="#1d5fd6"/>` +
  svgText(String(index + 1), 76, 48 + index * 96, 34, "#fff", `text-anchor="middle" font-weight="700"`) +
  svgText(step, 130, 47 + index * 96, 32, "#1f2a3d");
