/*
 * Answers the query for the visitors of an adviser, one record for each visitor. The visitors are
 * narrowed by name, then by the filters of the query, and those left become records that the
 * request wraps as a page. The filters and the records read the same conversions from the state,
 * so a row's registration data agrees with the filter that let it through.
 */
import { enumType } from "@/common/enumType";
import { byCode } from "@/common/enumType/byCode";
import type { ClueTransformType } from "@/common/enumType/customers";
import type { ClueQuery, clues as calls } from "@/net/calls/clues";
import type { Clue } from "@/net/records/Clue";
import { marketingTimeText } from "../../dates";
import { isTrue } from "../../platform/isTrue";
import type { RequestContext } from "../../platform/RequestContext";
import { clueStatusOf, conversionOf } from "../../selectors/conversions";
import { allVisitorsOf, visitorsNamed, type VisitorFigures } from "../../selectors/visitors";
import { answersFor, type Sent } from "../answersFor";

const conversionWays = byCode<Record<ClueTransformType, string>>({
  [enumType.clueTransformType.HANDCRAFT]: "手动转化",
  [enumType.clueTransformType.REGISTER]: "注册转化",
});

export const marketingClues = answersFor<typeof calls>({
  /** The latest visitor is first. */
  getRelatedMarketClueList(query, request) {
    const { state, adviser } = request;
    const clues = visitorsNamed(allVisitorsOf(state, adviser.id), query.wechatName).filter((figures) => isWanted(query, figures, request));
    return request.contentPage(clues.map((figures) => clueRecord(figures, request)));
  },
});

/**
 * A filter that the query leaves out lets everyone through, and those given must all hold. An
 * investorStatus other than "ARCHIVED" selects the visitors who haven't expired, converted ones
 * included. `register` is compared with undefined because a sent false is a filter too: it keeps
 * those who haven't converted.
 */
function isWanted(query: Sent<ClueQuery>, figures: VisitorFigures, { state, adviser }: RequestContext): boolean {
  const { registerId, investorStatus, register } = query;
  const standing = clueStatusOf(state, adviser.id, figures);
  return (
    (!registerId || conversionOf(state, adviser.id, figures.visitor.id)?.customerId === Number(registerId)) &&
    (!investorStatus || (standing === "expired") === (investorStatus === "ARCHIVED")) &&
    (register === undefined || (standing === "converted") === isTrue(register))
  );
}

function clueRecord({ visitor, visits }: VisitorFigures, request: RequestContext): Clue {
  const { id, unionid, nickName, picture } = visitor;
  const conversion = conversionOf(request.state, request.adviser.id, id);
  // The last entry of `visits` supplies lastAccessTime, so a visitor needs at least one visit,
  // with the newest at the end. Without a conversion the three registration fields are absent, and
  // `register` is false.
  return {
    wechatInfoId: String(id),
    investorId: id,
    unionid,
    nickName,
    wechat: { nickname: nickName },
    avatar: request.picture(picture),
    accessTimes: visits.length,
    lastAccessTime: marketingTimeText(visits.at(-1)!.time),
    register: conversion !== undefined,
    ...(conversion && {
      registerId: conversion.customerId,
      registerTypeStr: conversionWays[conversion.way],
      timeLastRegisted: marketingTimeText(conversion.time),
    }),
  };
}
