import type { Question } from "../protocols/Protocol";
import { example } from "../seed/examples";
import { AnswerRequest } from "./AnswerRequest";
import { Platform } from "./Platform";

const origins = { app: "http://localhost:1", pages: "http://localhost:2", asked: "http://localhost:1" };

/** What an answer is given when an adviser asks, for its tests. */
export function requestBy(adviserId: number = example.adviser.id, platform = new Platform(), page?: Question["page"]): AnswerRequest {
  return new AnswerRequest(platform, origins, { session: platform.sessions.signIn(adviserId), sent: {}, page });
}

/** The same adviser asks again, and sends files along. */
export const sending = ({ platform, origins: known, session }: AnswerRequest, ...files: File[]): AnswerRequest =>
  new AnswerRequest(platform, known, { session, sent: {}, files });
