import { randomUUID } from "node:crypto";
import type { State } from "../seed";
import type { Share } from "../seed/shares";

/**
 * Adds a share for a visitor who forwards a page. `viewId` is the visitor's visit to this page. People who open the new
 * share count as brought by this visitor.
 */
export function recordForward({ shares, visits, sharesWithoutBanner }: State, viewId: number): Share | undefined {
  const visit = visits.find((one) => one.viewId === viewId);
  const from = shares.find(({ id }) => id === visit?.shareId);
  if (!visit || !from) return undefined;
  const { visitorId } = visit;
  const share: Share = { ...from, id: randomUUID(), time: Date.now(), channel: "SHARE_CHAT", again: undefined, visitorId, from: from.id };
  shares.push(share);
  if (sharesWithoutBanner.has(from.id)) sharesWithoutBanner.add(share.id);
  return share;
}
