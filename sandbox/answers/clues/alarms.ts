import type { clues as calls } from "@/net/calls/clues";
import type { ShareAlarmDetail, ShareVisitor } from "@/net/records/Alarm";
import { marketingTimeText } from "../../dates";
import { refuse } from "../../platform/Refusal";
import type { RequestContext } from "../../platform/RequestContext";
import type { State } from "../../seed";
import type { Share } from "../../seed/shares";
import type { Visitor } from "../../seed/visitors";
import { reactionsOf } from "../../selectors/reactions";
import { visitorForwardsOf, ownSharesOf, withForwards } from "../../selectors/shares";
import { visitorBy } from "../../selectors/visitors";
import { groupByVisitor, visitsThrough, secondsOf, visitorIdsIn } from "../../selectors/visits";
import { answersFor } from "../answersFor";
import { headerOf } from "../visitors/headerOf";

/** Visits to the adviser's shares, the shares themselves and friends' forwards of them, newest first. */
export const alarms = answersFor<typeof calls>({
  getAlarmView(_sent, request) {
    const { content, ...page } = request.contentPage(reactionsOf(request.state, request.adviser.id));
    const rows = content.map(({ type, time, share, visitor, visit }) => ({
      viewId: String(visit?.viewId ?? share.id),
      ...personOf(visitor, request),
      time: marketingTimeText(time),
      duration: visit?.seconds ?? 0,
      header: headerOf(share, type, visitor),
    }));
    return { ...page, content: rows };
  },

  getAlarmShareSelf(_sent, request) {
    const { content, ...page } = request.contentPage(ownSharesOf(request.state, request.adviser.id));
    const rows = content.map((share) => ({ ...shareRecord(share), ...totalsOf(share, request.state) }));
    return { ...page, content: rows };
  },

  getAlarmShareOther(_sent, request) {
    const { state, adviser } = request;
    const { content, ...page } = request.contentPage(visitorForwardsOf(state, adviser.id));
    const rows = content.map((share) => ({
      ...shareRecord(share),
      ...personOf(visitorBy(state, share.visitorId)!, request),
      receiverNumber: totalsOf(share, state).receiverNumber,
    }));
    return { ...page, content: rows };
  },

  getAlarmShareSelfDetail: ({ shareId }, request) => detailOf(shareId, request),

  getAlarmShareOtherDetail(sent, request) {
    const { receiverNumber, shareDetailModels } = detailOf(sent.shareId, request);
    return { receiverNumber, shareDetailModels };
  },
});

const personOf = ({ nickName, picture }: Visitor, request: RequestContext) => ({ nickname: nickName, avatar: request.picture(picture) });

const shareRecord = (share: Share) => ({ shareId: share.id, time: marketingTimeText(share.time), header: headerOf(share, share.channel) });

/** Returns the forwards of a share, without the share itself. */
const forwardsUnder = (share: Share, state: State): Share[] => withForwards(state, share).slice(1);

function totalsOf(share: Share, state: State) {
  const visits = visitsThrough(state, share);
  return {
    receiverNumber: visitorIdsIn(visits).length,
    totalDuration: secondsOf(visits),
    shareNumber: forwardsUnder(share, state).length,
  };
}

function detailOf(shareId: unknown, request: RequestContext): ShareAlarmDetail {
  const { state, adviser } = request;
  const share = state.shares.find(({ id, adviserId }) => id === shareId && adviserId === adviser.id) ?? refuse("分享不存在");
  return { ...totalsOf(share, state), shareDetailModels: request.contentPage(visitorsOf(share, request)) };
}

/** Returns the visitors of a share and of its forwards. The latest visitor is first. */
function visitorsOf(share: Share, request: RequestContext): ShareVisitor[] {
  const { state } = request;
  const forwards = forwardsUnder(share, state);
  return groupByVisitor(state, visitsThrough(state, share)).map(({ visitor, visits }) => ({
    ...personOf(visitor, request),
    unionid: visitor.unionid,
    wechatInfoId: String(visitor.id),
    lastViewTime: marketingTimeText(visits.at(-1)!.time),
    viewNumber: visits.length,
    totalDuration: secondsOf(visits),
    shareNumber: forwards.filter(({ visitorId }) => visitorId === visitor.id).length,
  }));
}
