import type { ParsedRequest } from "../protocols/Protocol";
import { example } from "../seed/examples";
import { Platform } from "./Platform";
import { RequestContext } from "./RequestContext";

const origins = { appOrigin: "http://localhost:1", pagesOrigin: "http://localhost:2", requested: "http://localhost:1" };

/** Creates the request context of an adviser's call, for tests of answers. */
export function requestBy(adviserId: number = example.adviser.id, platform = new Platform(), page?: ParsedRequest["page"]): RequestContext {
  return new RequestContext(platform, origins, { session: platform.sessions.signIn(adviserId), sent: {}, page });
}

/** Returns the context of another call by the same adviser, with uploaded files. */
export const withFiles = ({ platform, origins: known, session }: RequestContext, ...files: File[]): RequestContext =>
  new RequestContext(platform, known, { session, sent: {}, files });
