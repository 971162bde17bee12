import { example, firstId } from "./examples";

/** A group of tags that the enterprise offers for visitors. */
export interface VisitorTagCategory {
  id: number;
  name: string;
  tags: { id: number; name: string; /** Withdrawn. Visitors keep the tag, but no others can get it. */ isHidden?: true }[];
}

/** A tag that an adviser has given a visitor. Colleagues don't see it. */
export interface VisitorTagging {
  adviserId: number;
  visitorId: number;
  tagId: number;
}

const categories = {
  投资偏好: ["稳健理财", "权益基金", "保险保障", "海外配置", "养老规划", "黄金"],
  家庭情况: ["单身", "新婚", "有孩子", "子女准备出国留学", "照顾父母", "退休"],
  // Has no tags yet.
  职业身份: [],
  沟通习惯: ["喜欢打电话", "晚上有空", "周末有空", "爱问细节"],
  往期活动: ["早报读者问卷", "线上读书会"],
};

const hidden = new Set(["黄金", ...categories.往期活动]);

export function seedVisitorTagCategories(): VisitorTagCategory[] {
  let id = firstId.visitorTag;
  return Object.entries(categories).map(([name, names], index) => ({
    id: firstId.visitorTagCategory + index,
    name,
    tags: names.map((tag) => ({ id: id++, name: tag, ...(hidden.has(tag) && { isHidden: true }) })),
  }));
}

const given: [adviserId: number, visitorId: number, tags: string[]][] = [
  [example.adviser.id, example.visitor.wechatId, ["稳健理财", "有孩子", "早报读者问卷"]],
  [
    example.adviser.id,
    example.visitorWithAllTags.wechatId,
    ["稳健理财", "保险保障", "养老规划", "黄金", "子女准备出国留学", "照顾父母", "晚上有空", "爱问细节"],
  ],
  [example.colleague.id, example.visitor.wechatId, ["权益基金", "喜欢打电话"]],
];

export function seedVisitorTaggings(tagCategories: VisitorTagCategory[]): VisitorTagging[] {
  const tags = tagCategories.flatMap((category) => category.tags);
  return given.flatMap(([adviserId, visitorId, names]) =>
    tags.filter(({ name }) => names.includes(name)).map(({ id: tagId }) => ({ adviserId, visitorId, tagId })),
  );
}
