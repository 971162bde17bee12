import type { State } from "../seed";
import { nextId } from "../seed/nextId";
import type { Share } from "../seed/shares";
import { newVisitor } from "../seed/visitors";
import type { Visit } from "../seed/visits";

/** The duration that every new visit gets, because the sandbox doesn't measure it. */
const VISIT_SECONDS = 30;

/**
 * Adds a visit by a new visitor. Returns undefined if the share is unknown. The share of a saved picture or a `poster` is
 * added at the first visit, because only this visit shows that the picture was sent.
 */
export function recordVisit(state: State, shareId: string | null, poster?: Share): Visit | undefined {
  const { shares, savedPictures, visits, visitors } = state;
  const time = Date.now();
  if (!shares.some(({ id }) => id === shareId)) {
    const saved = savedPictures.find(({ id }) => id === shareId) ?? poster;
    if (!saved) return undefined;
    shares.push({ ...saved, time });
  }
  const visitor = newVisitor(nextId(state, "visitors"));
  visitors.push(visitor);
  const viewId = Math.max(...visits.map((visit) => visit.viewId)) + 1;
  const visit = { viewId, shareId: shareId!, visitorId: visitor.id, time, seconds: VISIT_SECONDS };
  visits.push(visit);
  return visit;
}
