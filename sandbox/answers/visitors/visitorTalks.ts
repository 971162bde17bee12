import dayjs from "dayjs";
import { enumType } from "@/common/enumType";
import type { visitors as calls } from "@/net/calls/visitors";
import { marketingTimeText } from "../../dates";
import { refuse } from "../../platform/Refusal";
import { nextId } from "../../seed/nextId";
import { answersFor } from "../answersFor";
import { talkText } from "../communication";
import { refusePastDay } from "../refusePastDay";
import { ownVisitor } from "./ownVisitor";

export const visitorTalks = answersFor<typeof calls>({
  /** Returns the adviser's own notes, newest first. */
  getTrackingList({ investorId }, request) {
    const { state, adviser } = request;
    const talks = state.communications.filter((talk) => talk.adviserId === adviser.id && talk.visitorId === Number(investorId));
    return request.contentPage(
      talks.toReversed().map(({ content, noted, remindTime }) => ({
        description: content,
        timeCreated: marketingTimeText(noted),
        timeNotified: remindTime ? marketingTimeText(remindTime) : null,
      })),
    );
  },

  addClueInvestorTracking({ timeNotified, tracking: { investorId, description } = {} }, request) {
    const { state, adviser } = request;
    const remindTime = timeNotified ? dayjs(timeNotified).valueOf() : undefined;
    if (Number.isNaN(remindTime)) refuse("提醒时间有误");
    if (remindTime) refusePastDay("提醒时间", remindTime);
    const now = Date.now();
    state.communications.push({
      id: nextId(state, "communications"),
      adviserId: adviser.id,
      visitorId: ownVisitor(request, investorId).visitor.id,
      content: talkText(description),
      noted: now,
      time: now,
      remindTime,
      source: enumType.communicationSource.advisor,
    });
  },
});
