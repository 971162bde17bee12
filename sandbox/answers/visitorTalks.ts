/*
 * Keeps the adviser's notes on talks with visitors, each with an optional reminder. Notes are
 * appended with the current time, and the list reads them back for one visitor, limited to the
 * adviser's own.
 */
import dayjs from "dayjs";
import type { visitors as calls } from "@/net/calls/visitors";
import { marketingTimeText } from "../dates";
import { refuse } from "../platform/Refusal";
import { answersFor } from "./answersFor";
import { ownVisitor } from "./ownVisitor";
import { talkText } from "./talkText";

export const visitorTalks = answersFor<typeof calls>({
  /** Those that the adviser has noted down, newest first. */
  getTrackingList({ investorId }, request) {
    const { state, adviser } = request;
    const talks = state.visitorTalks.filter((talk) => talk.adviserId === adviser.id && talk.visitorId === Number(investorId));
    // Notes are stored in the order of writing, so reversing them puts the newest first.
    return request.content(
      talks.toReversed().map(({ content, time, remindTime }) => ({
        description: content,
        timeCreated: marketingTimeText(time),
        timeNotified: remindTime ? marketingTimeText(remindTime) : null,
      })),
    );
  },

  addClueInvestorTracking({ timeNotified, tracking: { investorId, description } = {} }, request) {
    const { state, adviser } = request;
    const remindTime = timeNotified ? dayjs(timeNotified).valueOf() : undefined;
    // dayjs gives NaN for a time that it can't read. A missing time stays undefined, which passes
    // this check.
    if (Number.isNaN(remindTime)) refuse("提醒时间有误");
    // ownVisitor and talkText run before the push, so if either throws, no note is added.
    state.visitorTalks.push({
      adviserId: adviser.id,
      visitorId: ownVisitor(request, investorId).visitor.id,
      content: talkText(description),
      time: Date.now(),
      remindTime,
    });
  },
});
