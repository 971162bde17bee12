import type { Calendar } from "./calendar";
import { firstId } from "./examples";
import { pictureOf } from "./pictureOf";

/** An event that advisers invite their customers to. */
export interface Activity {
  /** What every call names it by. */
  no: string;
  name: string;
  summary: string;
  labels: readonly string[];
  province: string;
  city: string;
  address: string;
  /** A path; empty for one without a picture. */
  picture: string;
  start: number;
  end: number;
}

const HOUR = 3_600_000;
const SATURDAY = 6;

const provinces = { 上海: "上海", 杭州: "浙江", 苏州: "江苏" } as const;

const lines: readonly (readonly [name: string, summary: string, city: keyof typeof provinces, address: string, ...labels: string[]])[] = [
  [
    "年末资产配置沙龙：把明年的钱安排好",
    "首席投资顾问与您面对面，现场答疑。",
    "上海",
    "浦东新区世纪大道 100 号 28 楼",
    "资产配置",
    "小型沙龙",
  ],
  ["亲子财商营", "五到十岁的孩子，和爸爸妈妈一起开一家小店。", "上海", "静安区南京西路 1266 号 3 楼", "亲子", "周末"],
  [
    "家族信托闭门会：从一份遗嘱说起，聊聊企业主家庭如何把财富、责任与叮咛一起交给下一代",
    "限二十席，请提前报名。",
    "杭州",
    "西湖区龙井路 58 号",
    "家族信托",
    "闭门会",
    "企业主",
    "限额",
  ],
  ["健康讲座：体检报告里的小箭头", "三甲医院主任医师解读常见指标。", "苏州", "工业园区星湖街 218 号"],
  ["春茶品鉴与客户答谢会", "一杯好茶，谢谢您的信任。", "杭州", "西湖区梅家坞 12 号", "客户答谢"],
  ["养老社区参观日", "走进社区，看看二十年后的生活。", "上海", "松江区广富林路 600 弄", "养老", "实地参观"],
];

/** The first is next Saturday's, four are to come, the last two are over. */
export function seedActivities(calendar: Calendar): Activity[] {
  const untilSaturday = (SATURDAY - new Date(calendar.now).getDay() + 7) % 7 || 7;
  return lines.map(([name, summary, city, address, ...labels], index) => {
    const start = calendar.daysAgo(index < 4 ? -untilSaturday - 7 * index : 20 * index, 14);
    return {
      no: `HD${firstId.activity + index}`,
      name,
      summary,
      labels,
      province: provinces[city],
      city,
      address,
      picture: index === 3 ? "" : pictureOf("activity", name),
      start,
      end: start + 3 * HOUR,
    };
  });
}
