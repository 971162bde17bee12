import { enumType } from "@/common/enumType";
import type { communication as calls } from "@/net/calls/communication";
import type { CommunicationRecord } from "@/net/records/CommunicationRecord";
import { bookOf } from "../figures/customers";
import { refuse } from "../platform/Refusal";
import type { Communication } from "../seed/communications";
import { nextId } from "../seed/nextId";
import { answersFor } from "./answersFor";
import { ownCustomer } from "./ownCustomer";
import { talkText } from "./talkText";

export const communication = answersFor<typeof calls>({
  getComRecord({ value }, { state, adviser }) {
    const { id } = ownCustomer(state, adviser.id, value);
    return state.communications
      .filter(({ customerId }) => customerId === id)
      .toSorted(newestFirst)
      .map(record);
  },

  getCommunicationList(_sent, request) {
    const { state, adviser } = request;
    const names = new Map(bookOf(state, adviser.id).map(({ id, name }) => [id, name]));
    const own = state.communications.filter(({ customerId }) => names.has(customerId)).toSorted(newestFirst);
    return request.rows(own.map((talk) => ({ ...record(talk), customerName: names.get(talk.customerId) })));
  },

  addCommunicationV2({ customerId, communicationTime, remindTime, communicationContent }, { state, adviser }) {
    const customer = ownCustomer(state, adviser.id, customerId);
    state.communications.push({
      id: nextId(state.communications),
      adviserId: adviser.id,
      customerId: customer.id,
      content: talkText(communicationContent),
      noted: Date.now(),
      time: timeOf(communicationTime),
      remindTime: timeOf(remindTime),
      source: enumType.communicationSource.advisor,
    });
  },

  /** What came from elsewhere stays. */
  deleteComRecord({ value }, { state, adviser }) {
    const talk = state.communications.find(({ id }) => id === Number(value)) ?? refuse("沟通记录不存在");
    ownCustomer(state, adviser.id, talk.customerId);
    if (talk.source !== enumType.communicationSource.advisor) refuse("只能删除自己添加的沟通记录");
    state.communications.splice(state.communications.indexOf(talk), 1);
  },
});

const newestFirst = (a: Communication, b: Communication) => (b.time ?? b.noted) - (a.time ?? a.noted) || b.id - a.id;

const record = ({ id, customerId, content, time, remindTime, source }: Communication): CommunicationRecord => ({
  id,
  customerId,
  communicationContent: content,
  communicationTime: time ?? null,
  remindTime: remindTime ?? null,
  source,
});

const timeOf = (value: unknown) => (value ? Number(value) : undefined);
