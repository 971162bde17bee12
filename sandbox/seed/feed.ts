import type { FeedItem } from "@/net/records/FeedItem";
import type { Adviser } from "./advisers";
import { HOUR, type Calendar } from "./calendar";
import type { EducationItem } from "./education";
import { example, firstId } from "./examples";
import { paperTime } from "./headlines";
import { pictureOf } from "./pictureOf";
import type { Share } from "./shares";

/** A ready-made post that advisers forward to their moments. */
export interface FeedEntry {
  id: number;
  categoryId: number;
  media: FeedItem["media"];
  /** The id of the forwarded record. An article has a `page` instead. */
  mediaId?: number;
  title: string;
  comment: string;
  /** `pictures` and `page` are paths. */
  pictures: string[];
  page?: string;
  author: string;
  time: number;
}

/** A banner above the posts. */
export interface FeedBanner {
  /** The text on the picture. */
  slogan: string;
  /** "HREF" if the banner opens a page. */
  promotionForm: string;
  path?: string;
}

type Category = "早安资讯" | "保障规划" | "财商课堂" | "节日祝福" | "产品与活动";

/** The categories in the order of their tabs. */
const categories: readonly Category[] = ["早安资讯", "保障规划", "财商课堂", "节日祝福", "产品与活动"];

interface Line extends Partial<Pick<FeedEntry, "pictures">> {
  category: Category;
  media: FeedItem["media"];
  /** The index of the forwarded record among those of its kind. 0 is the newest or the first one. */
  recordIndex?: number;
  comment: string;
}

const wide = (text: string) => pictureOf("activity", text);
const tall = (text: string) => pictureOf("poster", text);
const square = (text: string) => pictureOf("logo", text);

const checkUp = `【家庭财务体检】人要体检，家里的钱也一样：

1. 应急金够不够三到六个月的开支？
2. 保单的受益人、联系方式还是最新的吗？
3. 未来一年有没有大额支出：学费、装修、换车？
4. 高风险资产的比例，晚上还睡得着吗？
5. 夫妻双方都知道账户放在哪里吗？

五个问题里有一个答不上来，就值得花半小时坐下来聊一聊。我准备了一张表格，需要的朋友私信我，免费发您。`;

/** Three posts appear on each working day, the first one with the morning paper. */
const hoursAfterPaper = [0, 9, 5];

/** The newest post first, but none is older than the record that it forwards. */
const lines: readonly Line[] = [
  { category: "早安资讯", media: "HEADLINE", recordIndex: 0, comment: "早安！财经要闻已经为您整理好，三分钟读完。" },
  {
    category: "财商课堂",
    media: "TEACH",
    recordIndex: 0,
    comment: "十节课，把家里的钱理清楚。第一节讲的是“先画一张家庭资产表”，推荐给每一位当家人。",
  },
  { category: "节日祝福", media: "PICTURE", comment: "再忙，也记得给家人打个电话。", pictures: [wide("常回家看看")] },
  { category: "早安资讯", media: "GENE_ARTICLE", recordIndex: 0, comment: "利率走低，钱该怎么放？这篇讲得很实在。" },
  {
    category: "产品与活动",
    media: "PICTURE",
    comment: "上一期亲子财商营，小朋友们开了四家“公司”，个个都是好老板！",
    pictures: [wide("亲子财商营"), wide("开张大吉"), wide("小小银行家"), wide("颁奖时刻")],
  },
  { category: "产品与活动", media: "LIVE", recordIndex: 1, comment: "律师在线答疑，关于信托的问题尽管来问。" },
  { category: "保障规划", media: "ARTICLE", recordIndex: 1, comment: checkUp },
  { category: "早安资讯", media: "HEADLINE", recordIndex: 1, comment: "" },
  { category: "财商课堂", media: "TEACH", recordIndex: 1, comment: "利率下行，存款该怎么放？两分钟看懂。" },
  { category: "节日祝福", media: "PICTURE", comment: "愿您岁岁平安。", pictures: [tall("岁岁平安")] },
  {
    category: "产品与活动",
    media: "PICTURE",
    comment: "",
    pictures: ["茶席", "讲座", "签到", "合影", "抽奖", "伴手礼"].map((name) => wide(`客户答谢会·${name}`)),
  },
  { category: "保障规划", media: "GENE_ARTICLE", recordIndex: 1, comment: "跟父母谈钱不容易，这三句开场白可以试试。" },
  { category: "财商课堂", media: "TEACH", recordIndex: 2, comment: "睡前几分钟，学会看懂一周的涨跌。" },
  { category: "产品与活动", media: "LIVE", recordIndex: 0, comment: "首席经济学家在直播间聊聊：家里的钱放哪里。" },
  { category: "节日祝福", media: "PICTURE", comment: "日子一天一天过，心愿一个一个圆。", pictures: [square("天维")] },
  { category: "早安资讯", media: "HEADLINE", recordIndex: 2, comment: "喝杯茶的时间，读完财经要闻。" },
  {
    category: "保障规划",
    media: "PICTURE",
    comment: "重疾险和医疗险有什么不同？两张图看明白。",
    pictures: [tall("重疾险补收入"), tall("医疗险报账单")],
  },
  { category: "早安资讯", media: "GENE_ARTICLE", recordIndex: 2, comment: "账户绿了，先别慌，读完这篇再决定。" },
  { category: "财商课堂", media: "TEACH", recordIndex: 8, comment: "教育金从来没有“太晚”，只有“还没开始”。" },
  { category: "早安资讯", media: "ARTICLE", recordIndex: 0, comment: "研究院的最新配置观点，值得收藏。" },
  { category: "产品与活动", media: "LIVE", recordIndex: 4, comment: "带着孩子一起认识钱，错过直播的朋友可以看回放。" },
  { category: "财商课堂", media: "GENE_ARTICLE", recordIndex: 3, comment: "零花钱别急着“妈妈帮你存”。" },
  { category: "早安资讯", media: "HEADLINE", recordIndex: 3, comment: "财经要闻，请查收。" },
  { category: "财商课堂", media: "TEACH", recordIndex: 6, comment: "个人养老金每年一万二，税省在哪里？一张图讲清楚。" },
  { category: "保障规划", media: "TEACH", recordIndex: 3, comment: "买保险，顺序比数量重要。" },
  { category: "节日祝福", media: "PICTURE", comment: "感恩一路有您。", pictures: [wide("感恩同行")] },
];

const leadingTo = (slogan: string, outId: string): FeedBanner => ({
  slogan,
  promotionForm: "HREF",
  path: `/share/discoverNews?value=${outId}`,
});

/** The app shows only the first three. */
export const seedFeedBanners = (): FeedBanner[] => [
  leadingTo("家庭资产配置报告", example.article.outId),
  { slogan: "节假日客服照常在线", promotionForm: "PICTURE" },
  leadingTo("家族信托三问", "family-trust"),
  leadingTo("市场观察", example.article.outId),
  leadingTo("信托入门", "family-trust"),
];

interface FeedRecord {
  id: number;
  title: string;
  /** When the record was published. Missing for live shows, which are announced before they begin. */
  time?: number;
  /** Only articles have one. */
  outId?: string;
}

type FeedRecords = Partial<Record<FeedItem["media"], readonly FeedRecord[]>>;

export const seedFeedCategories = () => categories.map((name, index) => ({ id: firstId.feedCategory + index, name }));

/** `records` contains the records that posts can forward, by their kind. */
export function seedFeed(records: FeedRecords, calendar: Calendar): FeedEntry[] {
  return lines.map(({ category, media, recordIndex, ...line }, index) => {
    const record = recordIndex === undefined ? undefined : records[media]?.[recordIndex];
    const { id: mediaId, title = "", time: published = 0, outId: page } = record ?? {};
    return {
      id: firstId.feedEntry + index,
      categoryId: firstId.feedCategory + categories.indexOf(category),
      media,
      mediaId: page ? undefined : mediaId,
      title,
      pictures: page ? [pictureOf("article", title)] : [],
      page,
      author: media === "HEADLINE" ? "天维财富研究院" : "天维市场部",
      // Not before the forwarded record.
      time: Math.max(published, paperTime(calendar, Math.ceil(index / 3)) + hoursAfterPaper[index % 3]! * HOUR),
      ...line,
    };
  });
}

/** Returns a share of the first post about education, which a colleague has forwarded. */
export function seedFeedShares(feed: FeedEntry[], education: EducationItem[], advisers: Adviser[], calendar: Calendar): Share[] {
  const { id, mediaId, title, time } = feed.find(({ media }) => media === "TEACH")!;
  const course = education.find(({ courseId }) => courseId === mediaId)!;
  const colleague = advisers.find(
    ({ id: own, departments }) => own !== example.adviser.id && departments.includes(example.largeDepartment.code),
  )!;
  return [
    {
      id: `sh${firstId.share + 50_000}`,
      adviserId: colleague.id,
      time: calendar.after(time, 2 * HOUR),
      channel: "SHARE_MOMENTS",
      realm: "CONTENT",
      entityId: String(id),
      title,
      association: { realm: "TEACH", entityId: String(course.id) },
    },
  ];
}
