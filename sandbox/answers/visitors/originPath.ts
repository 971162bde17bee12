/*
 * Shows how a share travelled from the adviser through friends to a visitor. Both calls get their
 * steps from stepsTo, which combines the shares from sharePathTo with the visitor's own visit.
 * getNewAddPath adds the visitor's profile and totals, and a header that describes the share at
 * the start of the path.
 */
import { enumType } from "@/common/enumType";
import type { visitors as calls } from "@/net/calls/visitors";
import type { RelayStep } from "@/net/records/RelayPath";
import { marketingTimeText } from "../../dates";
import type { RequestContext } from "../../platform/RequestContext";
import type { Share } from "../../seed/shares";
import type { Visitor } from "../../seed/visitors";
import { visitorBy, visitorFiguresOf } from "../../selectors/visitors";
import { sharePathTo } from "../../selectors/visits";
import { answersFor } from "../answersFor";
import { headerOf } from "./headerOf";
import { ownVisitor } from "./ownVisitor";

export const originPath = answersFor<typeof calls>({
  // Returns an empty list for an unknown visitor, whereas getNewAddPath refuses the request
  // through ownVisitor.
  getInvestorDetailPath: ({ wechatInfoId }, request) => stepsTo(Number(wechatInfoId), request),

  getNewAddPath({ wechatInfoId }, request) {
    const { visitor, visits, seconds } = ownVisitor(request, wechatInfoId);
    // The path begins with the adviser's own share, so the header describes what was first sent,
    // not the forward that the visitor opened.
    const [share] = sharePathTo(request.state, request.adviser.id, visitor.id);
    return {
      nickname: visitor.nickName,
      avatar: request.picture(visitor.picture),
      viewNumber: visits.length,
      totalDuration: seconds,
      header: headerOf(share!, share!.channel),
      viewPaths: stepsTo(visitor.id, request),
    };
  },
});

/**
 * Returns the path of a visitor to the adviser, with one step for each person: the adviser's share, the friends'
 * forwards and the visitor's own visit.
 */
function stepsTo(visitorId: number, request: RequestContext): RelayStep[] {
  const { state, adviser } = request;
  const figures = visitorFiguresOf(state, adviser.id, visitorId);
  if (!figures) return [];
  const friend = ({ nickName, picture }: Visitor) => ({
    receiverRealm: "WECHAT_INFO",
    nickname: nickName,
    avatar: request.picture(picture),
  });
  // A share without a visitorId was sent by the adviser; otherwise it is a forward by that
  // visitor, who must exist in the state.
  const senderOf = ({ visitorId: id }: Share) =>
    id === undefined
      ? { receiverRealm: "USER", nickname: adviser.name, avatar: request.picture(adviser.picture) }
      : friend(visitorBy(state, id)!);
  // A share with an empty title shows the name of its kind instead.
  const contentOf = ({ realm, title }: Share) => ({ realm, title: title || enumType.TrackType[realm] });

  const path = sharePathTo(state, adviser.id, visitorId);
  // The last step describes this one visit, so its duration can differ from the totalDuration of
  // getNewAddPath.
  const { time, seconds } = figures.visits[0]!;
  // One friend in between gives two shares and so three steps: the adviser, the friend and the
  // visitor. The visitor's step takes its content from the last share, so the path must not be
  // empty.
  return [
    ...path.map((share) => ({ ...senderOf(share), ...contentOf(share), type: share.channel, time: marketingTimeText(share.time) })),
    { ...friend(figures.visitor), ...contentOf(path.at(-1)!), type: "VIEW", time: marketingTimeText(time), duration: seconds },
  ];
}
