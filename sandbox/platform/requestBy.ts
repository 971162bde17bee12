import type { ParsedRequest } from "../protocols/Protocol";
import { example } from "../seed/examples";
import { Platform } from "./Platform";
import { RequestContext } from "./RequestContext";

const origins = { app: "http://localhost:1", pages: "http://localhost:2", asked: "http://localhost:1" };

/** What an answer is given when an adviser asks, for its tests. */
export function requestBy(adviserId: number = example.adviser.id, platform = new Platform(), page?: ParsedRequest["page"]): RequestContext {
  return new RequestContext(platform, origins, { session: platform.sessions.signIn(adviserId), sent: {}, page });
}

/** The same adviser asks again, and sends files along. */
export const withFiles = ({ platform, origins: known, session }: RequestContext, ...files: File[]): RequestContext =>
  new RequestContext(platform, known, { session, sent: {}, files });
