/*
 * Lists, adds and deletes the notes of an adviser's talks with customers and visitors. Reading and
 * adding for one customer first go through `ownCustomer`, which refuses customers of other
 * advisers. The other calls start from `talksOf`, which is given the adviser's id. Stored talks
 * leave through `record`, where a missing time becomes null.
 */
import { enumType } from "@/common/enumType";
import { asString } from "@/common/outsideValues";
import type { communication as calls } from "@/net/calls/communication";
import type { CommunicationRecord } from "@/net/records/CommunicationRecord";
import { refuse } from "../platform/Refusal";
import type { Communication } from "../seed/communications";
import { nextId } from "../seed/nextId";
import { talksOf } from "../selectors/communications";
import { customersOf } from "../selectors/customers";
import { visitorBy } from "../selectors/visitors";
import { answersFor } from "./answersFor";
import { ownCustomer } from "./customers/ownCustomer";
import { refusePastDay } from "./refusePastDay";

export const communication = answersFor<typeof calls>({
  getComRecord({ value }, { state, adviser }) {
    const { id } = ownCustomer(state, adviser.id, value);
    return talksOf(state, adviser.id)
      .filter(({ customerId }) => customerId === id)
      .toSorted(newestFirst)
      .map(record);
  },

  getCommunicationList(_sent, request) {
    const { state, adviser } = request;
    const names = new Map(customersOf(state, adviser.id).map(({ id, name }) => [id, name]));
    // A talk belongs to a customer or, without a customerId, to a visitor. The result is undefined
    // when that person isn't found among them.
    const nameOf = ({ customerId, visitorId }: Communication) =>
      customerId ? names.get(customerId) : visitorBy(state, visitorId)?.nickName;
    const named = talksOf(state, adviser.id)
      .toSorted(newestFirst)
      .map((talk) => ({ ...record(talk), customerName: nameOf(talk) }));
    // Drops talks whose person has no name here, before the page is made, so that they don't take
    // up places on it.
    return request.rowsPage(named.filter(({ customerName }) => customerName !== undefined));
  },

  addCommunicationV2({ customerId, communicationTime, communicationContent, ...sent }, { state, adviser }) {
    const customer = ownCustomer(state, adviser.id, customerId);
    const remindTime = timeOf(sent.remindTime);
    // This check and the one in `talkText` finish before push runs, so a refused note leaves the
    // list unchanged.
    if (remindTime) refusePastDay("提醒时间", remindTime);
    state.communications.push({
      id: nextId(state, "communications"),
      adviserId: adviser.id,
      customerId: customer.id,
      content: talkText(communicationContent),
      noted: Date.now(),
      time: timeOf(communicationTime),
      remindTime,
      source: enumType.communicationSource.advisor,
    });
  },

  /** Deletes a note. Only notes that the adviser has added can be deleted. */
  deleteComRecord({ value }, { state, adviser }) {
    // Searching the adviser's own talks first makes a note of another adviser look like one that
    // doesn't exist.
    const talk = talksOf(state, adviser.id).find(({ id }) => id === Number(value)) ?? refuse("沟通记录不存在");
    if (talk.source !== enumType.communicationSource.advisor) refuse("只能删除自己添加的沟通记录");
    state.communications = state.communications.filter(({ id }) => id !== talk.id);
  },
});

/**
 * Sorts by the time of the talk, or by when it was noted if it has none. A talk at 300 thus comes
 * before one without a time that was noted at 200. On a tie the higher id is first, which keeps
 * the order stable between calls.
 */
const newestFirst = (a: Communication, b: Communication) => (b.time ?? b.noted) - (a.time ?? a.noted) || b.id - a.id;

const record = ({ id, customerId, content, time, remindTime, source }: Communication): CommunicationRecord => ({
  id,
  customerId,
  communicationContent: content,
  communicationTime: time ?? null,
  remindTime: remindTime ?? null,
  source,
});

/**
 * Null, 0 and a missing value all mean that no time was given. A time sent as text becomes a
 * number.
 */
const timeOf = (value: unknown) => (value ? Number(value) : undefined);

const MAX_CHARACTERS = 200;

/** Checks the text of a note and returns it. */
export function talkText(sent: unknown): string {
  // A value that yields no text counts as empty and is refused. Trimming is just for the check, so
  // spaces around the text are returned with it. A text of exactly 200 passes, and 201 is refused.
  const text = asString(sent) ?? "";
  if (!text.trim()) refuse("请输入沟通内容");
  if (text.length > MAX_CHARACTERS) refuse(`沟通内容不能超过${MAX_CHARACTERS}字`);
  return text;
}
