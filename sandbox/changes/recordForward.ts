import { randomUUID } from "node:crypto";
import type { State } from "../seed";
import type { Share } from "../seed/shares";

/**
 * Adds the share of a visitor who forwards the page of the visit `viewId`. Visitors of the new share count as brought by
 * this visitor.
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
