/*
 * Reports who looked at an adviser's shares, for how long, and who passed them on. The lists first
 * let request.content choose the entries and then turn only those into rows, keeping the other
 * page fields as they are. Lists and details take their totals from totalsOf, so their numbers
 * agree. All figures are worked out from the state on each call, and nothing is written.
 */
import type { clues as calls } from "@/net/calls/clues";
import type { ShareAlarmDetail, ShareVisitor } from "@/net/records/Alarm";
import { activitiesOf, friendsForwardsOf, looksThrough, ownSharesOf, sharesUnder } from "../figures/activities";
import { sendingsOf } from "../figures/shares";
import { visitsBy } from "../figures/visits";
import type { AnswerRequest } from "../platform/AnswerRequest";
import { refuse } from "../platform/Refusal";
import type { State } from "../seed";
import type { Share } from "../seed/shares";
import type { Visitor } from "../seed/visitors";
import type { Visit } from "../seed/visits";
import { headerOf } from "./activityHeader";
import { answersFor } from "./answersFor";
import { marketingTimeText } from "./dateText";

/** What became of the adviser's shares, newest first. */
export const alarms = answersFor<typeof calls>({
  getAlarmView(_sent, request) {
    const { content, ...page } = request.content(activitiesOf(request.state, request.adviser.id));
    // An activity without a visit has no viewId, so the share's id stands in for it.
    const rows = content.map(({ type, time, share, visitor, visit, seconds }) => ({
      viewId: String(visit?.viewId ?? share.id),
      ...personOf(visitor, request),
      time: marketingTimeText(time),
      duration: seconds,
      header: headerOf(share, type, visitor),
    }));
    return { ...page, content: rows };
  },

  getAlarmShareSelf(_sent, request) {
    const { content, ...page } = request.content(ownSharesOf(request.state, request.adviser.id));
    const rows = content.map((share) => ({ ...shareRecord(share), ...totalsOf(share, request.state) }));
    return { ...page, content: rows };
  },

  getAlarmShareOther(_sent, request) {
    const { state, adviser } = request;
    const { content, ...page } = request.content(friendsForwardsOf(state, adviser.id));
    // Each forward must belong to a visitor in the state. If the visitor were missing, personOf
    // would fail on undefined.
    const rows = content.map((share) => ({
      ...shareRecord(share),
      ...personOf(
        state.visitors.find(({ id }) => id === share.visitorId)!,
        request,
      ),
      receiverNumber: totalsOf(share, state).receiverNumber,
    }));
    return { ...page, content: rows };
  },

  getAlarmShareSelfDetail: ({ shareId }, request) => detailOf(shareId, request),

  getAlarmShareOtherDetail(sent, request) {
    // Leaves out totalDuration and shareNumber, which detailOf also returns.
    const { receiverNumber, shareDetailModels } = detailOf(sent.shareId, request);
    return { receiverNumber, shareDetailModels };
  },
});

/**
 * Expects a visitor that exists. Callers look it up first.
 */
const personOf = ({ nickName, picture }: Visitor, request: AnswerRequest) => ({ nickname: nickName, avatar: request.picture(picture) });

const shareRecord = (share: Share) => ({ shareId: share.id, time: marketingTimeText(share.time), header: headerOf(share, share.channel) });

/**
 * Returns 0 if there are no looks.
 */
const secondsOf = (looks: Visit[]): number => looks.reduce((sum, { seconds }) => sum + seconds, 0);

/** What friends have passed on of it, each time that it went out. */
const forwardsUnder = (share: Share, state: State): Share[] =>
  sharesUnder(state, share)
    .filter(({ id }) => id !== share.id)
    .flatMap((forward) => sendingsOf(forward).map(() => forward));

function totalsOf(share: Share, state: State) {
  // If one visitor looks twice and another once, receiverNumber is 2, but totalDuration adds up
  // all three looks. shareNumber counts sendings, so a forward that went out twice counts as 2.
  const looks = looksThrough(state, share);
  return {
    receiverNumber: new Set(looks.map(({ visitorId }) => visitorId)).size,
    totalDuration: secondsOf(looks),
    shareNumber: forwardsUnder(share, state).length,
  };
}

function detailOf(shareId: unknown, request: AnswerRequest): ShareAlarmDetail {
  const { state, adviser } = request;
  // The share must belong to this adviser. A colleague's share is refused just like an unknown id.
  const share = state.shares.find(({ id, adviserId }) => id === shareId && adviserId === adviser.id) ?? refuse("分享不存在");
  return { ...totalsOf(share, state), shareDetailModels: request.content(visitorsOf(share, request)) };
}

/** Whoever looked last comes first. */
function visitorsOf(share: Share, request: AnswerRequest): ShareVisitor[] {
  const { state } = request;
  // Sorting before grouping puts the visitors in order and makes own[0] the latest look, provided
  // that visitsBy keeps the order it is given. With looks by A at 5, B at 3 and A at 1, A comes
  // first with a viewNumber of 2. toSorted works on a copy.
  const looks = looksThrough(state, share).toSorted((a, b) => b.time - a.time);
  // Worked out once for the share, then filtered for each visitor below.
  const forwards = forwardsUnder(share, state);
  return [...visitsBy(looks, ({ visitorId }) => visitorId)].map(([id, own]) => {
    const visitor = state.visitors.find((one) => one.id === id)!;
    return {
      ...personOf(visitor, request),
      unionid: visitor.unionid,
      wechatInfoId: String(id),
      lastViewTime: marketingTimeText(own[0]!.time),
      viewNumber: own.length,
      totalDuration: secondsOf(own),
      shareNumber: forwards.filter(({ visitorId }) => visitorId === id).length,
    };
  });
}
