import type { visitors as calls } from "@/net/calls/visitors";
import type { VisitorTagCategory } from "@/net/records/VisitorTag";
import { marketingTimeText } from "../../dates";
import { refuse } from "../../platform/Refusal";
import type { RequestContext } from "../../platform/RequestContext";
import { answersFor } from "../answersFor";
import { ownVisitor } from "./ownVisitor";

const MAX_TAGS = 8;

export const visitorProfile = answersFor<typeof calls>({
  getInvestorDetail({ wechatInfoId }, request) {
    const { visitor, visits, trust, trustChange } = ownVisitor(request, wechatInfoId);
    const { nickName, picture, sex, location } = visitor;
    return {
      nickName,
      avatar: request.picture(picture),
      sex,
      location,
      timeLastInteracted: marketingTimeText(visits.at(-1)!.time),
      trustRank: trust,
      rankChanged: trustChange,
    };
  },

  getInvestorTagCategoryList: ({ wechatInfoId }, request) => taggedCategories(wechatInfoId, request),
  getInvestorTagList: ({ wechatInfoId }, request) => givenTags(wechatInfoId, request),

  investorTagBind({ tagId, wechatInfoId }, request) {
    const { state, adviser } = request;
    const tag = tagOf(tagId, request);
    const { visitor } = ownVisitor(request, wechatInfoId);
    const given = givenTags(wechatInfoId, request);
    if (given.some(({ id }) => id === tag.id)) return;
    if (tag.isHidden) refuse("该标签已停用");
    if (given.length >= MAX_TAGS) refuse(`最多可添加${MAX_TAGS}个标签`);
    state.visitorTaggings.push({ adviserId: adviser.id, visitorId: visitor.id, tagId: tag.id });
  },

  investorTagUnbind({ tagId, wechatInfoId }, request) {
    const { state, adviser } = request;
    const { id } = tagOf(tagId, request);
    const { visitor } = ownVisitor(request, wechatInfoId);
    state.visitorTaggings = state.visitorTaggings.filter(
      (tagging) => tagging.adviserId !== adviser.id || tagging.visitorId !== visitor.id || tagging.tagId !== id,
    );
  },
});

const tagOf = (id: unknown, { state }: RequestContext) =>
  state.visitorTagCategories.flatMap(({ tags }) => tags).find((tag) => tag.id === Number(id)) ?? refuse("标签不存在");

function taggedCategories(wechatInfoId: unknown, request: RequestContext): VisitorTagCategory[] {
  const { state, adviser } = request;
  const { visitor } = ownVisitor(request, wechatInfoId);
  const taggings = state.visitorTaggings.filter(({ adviserId, visitorId }) => adviserId === adviser.id && visitorId === visitor.id);
  const given = new Set(taggings.map(({ tagId }) => tagId));
  return state.visitorTagCategories.map(({ tags, ...category }) => ({
    ...category,
    tags: tags.map(({ id, name, isHidden }) => ({ id, name, highlight: given.has(id), visible: !isHidden })),
  }));
}

/** Returns the visitor's tags, in the order of their categories. */
const givenTags = (wechatInfoId: unknown, request: RequestContext) =>
  taggedCategories(wechatInfoId, request)
    .flatMap(({ tags = [] }) => tags)
    .filter(({ highlight }) => highlight);
