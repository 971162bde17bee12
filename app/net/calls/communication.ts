import { returnsList, type Paging, saves, v1, v2 } from "../call";
import type { CommunicationRecord, NewCommunicationRecord } from "../records/CommunicationRecord";
import type { ByValue } from "../records/Id";
import { agendaCalls } from "./calendar";
import { customerListCalls } from "./customers";

/** The server calls whose replies contain communication records, their reminders, or only the date of the last record. */
export const communicationCalls = [
  "getComRecord",
  "getCommunicationList",
  "getTrackingList",
  "getCustomerInfo",
  ...customerListCalls,
  ...agendaCalls,
] as const;

export const communication = {
  /** Returns the records of one customer. */
  getComRecord: returnsList(v2<ByValue & Paging, CommunicationRecord[]>("customer", "csc.advisor.customerCommunicationList")),
  getCommunicationList: returnsList(v2<Paging, CommunicationRecord[]>("customer", "csc.advisor.communicationList")),
  addCommunicationV2: saves(v2<NewCommunicationRecord>("customer", "csc.advisor.addCommunication"), ...communicationCalls),
  deleteComRecord: saves(v1<ByValue>("/communication/delete.json"), ...communicationCalls),
};
