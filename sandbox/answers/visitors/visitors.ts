import type { visitors as calls } from "@/net/calls/visitors";
import type { Visitor } from "@/net/records/Visitor";
import { dayOf, marketingTimeText } from "../../dates";
import type { RequestContext } from "../../platform/RequestContext";
import { reactionsOf } from "../../selectors/reactions";
import { allVisitorsOf, visitorsNamed, newVisitorsOf, visitorBy, type VisitorFigures } from "../../selectors/visitors";
import { sharePathTo } from "../../selectors/visits";
import { answersFor } from "../answersFor";
import { headerOf } from "./headerOf";
import { reactionText } from "./reactionText";

/** The values by which lists of visitors can be sorted, highest first. */
const measures: Readonly<Record<string, (figures: VisitorFigures) => number>> = {
  latestAccess: ({ visits }) => visits.at(-1)!.time,
  accessTime: ({ seconds }) => seconds,
  accessCount: ({ visits }) => visits.length,
  trustRank: ({ trust }) => trust,
};

export const visitors = answersFor<typeof calls>({
  getInvestorList({ wechatName, sortBy = "latestAccess" }, request) {
    const { state, adviser } = request;
    const measure = measures[sortBy] ?? measures.latestAccess!;
    const found = visitorsNamed(allVisitorsOf(state, adviser.id), wechatName).toSorted((a, b) => measure(b) - measure(a));
    const { content, ...page } = request.contentPage(found);
    const reactions = reactionsOf(state, adviser.id);
    const listed = content.map((figures) => {
      const { type, share } = reactions.find(({ visitor }) => visitor === figures.visitor)!;
      return {
        ...visitorRecord(figures, request),
        wechatId: String(figures.visitor.id),
        activityDes: reactionText(type, share),
        accessCount: figures.visits.length,
        accessTime: figures.seconds,
        trustRank: figures.trust,
      };
    });
    return { ...page, content: listed };
  },

  getTodayNew({ wechatName }, request) {
    const { state, adviser } = request;
    const { content, ...page } = request.contentPage(visitorsNamed(newVisitorsOf(state, adviser.id, dayOf(Date.now())), wechatName));
    const listed = content.map((figures) => {
      const share = sharePathTo(state, adviser.id, figures.visitor.id).at(-1)!;
      const sender = visitorBy(state, share.visitorId);
      return {
        ...visitorRecord(figures, request),
        wechatInfoId: String(figures.visitor.id),
        sourceHeader: headerOf(share, share.channel),
        sourceNickname: sender?.nickName ?? adviser.name,
        sourceRealm: sender ? ("WECHAT_INFO" as const) : ("USER" as const),
      };
    });
    return { ...page, content: listed };
  },
});

/** Returns the fields that both lists share. The id isn't among them, because each list names it differently. */
function visitorRecord({ visitor, visits }: VisitorFigures, request: RequestContext): Visitor {
  const { unionid, nickName, picture } = visitor;
  return { unionid, nickName, avatar: request.picture(picture), timeLastInteracted: marketingTimeText(visits.at(-1)!.time) };
}
