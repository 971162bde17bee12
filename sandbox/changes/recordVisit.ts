import type { State } from "../seed/index";
import { nextId } from "../seed/nextId";
import type { Share } from "../seed/shares";
import { newVisitor } from "../seed/visitors";
import type { Visit } from "../seed/visits";

/** How long somebody looks at a page for customers here, in seconds. */
const SECONDS = 30;

/**
 * Somebody new has opened a share. One that nobody has sent yet isn't counted, unless it is the code of a `poster`,
 * which the platform hears of by its first visitor.
 */
export function recordVisit(state: State, shareId: string | null, poster?: Share): Visit | undefined {
  const { shares, savedPictures, visits, visitors } = state;
  const time = Date.now();
  if (!shares.some(({ id }) => id === shareId)) {
    const saved = savedPictures.find(({ id }) => id === shareId) ?? poster;
    if (!saved) return undefined;
    // Somebody has got the picture, so it went out.
    shares.push({ ...saved, time });
  }
  const visitor = newVisitor(nextId(state, "visitors"));
  visitors.push(visitor);
  const viewId = Math.max(...visits.map((visit) => visit.viewId)) + 1;
  const visit = { viewId, shareId: shareId!, visitorId: visitor.id, time, seconds: SECONDS };
  visits.push(visit);
  return visit;
}
