import type { State } from "../seed";
import { nextId } from "../seed/nextId";
import type { Share } from "../seed/shares";
import { newVisitor } from "../seed/visitors";
import type { Visit } from "../seed/visits";

/** The sandbox doesn't measure visits. Each new one counts as this long. */
const VISIT_SECONDS = 30;

/**
 * Adds a visit by a new visitor. A share that the platform doesn't know is ignored, unless it is a saved picture or a
 * `poster`: the platform learns that these were sent when somebody opens their code.
 */
export function recordVisit(state: State, shareId: string | null, poster?: Share): Visit | undefined {
  const { shares, savedPictures, visits, visitors } = state;
  const time = Date.now();
  if (!shares.some(({ id }) => id === shareId)) {
    const saved = savedPictures.find(({ id }) => id === shareId) ?? poster;
    if (!saved) return undefined;
    // The first visit shows that the picture was sent.
    shares.push({ ...saved, time });
  }
  const visitor = newVisitor(nextId(state, "visitors"));
  visitors.push(visitor);
  const viewId = Math.max(...visits.map((visit) => visit.viewId)) + 1;
  const visit = { viewId, shareId: shareId!, visitorId: visitor.id, time, seconds: VISIT_SECONDS };
  visits.push(visit);
  return visit;
}
