import type { State } from "../seed";
import { newVisitor } from "../seed/visitors";

/** How long somebody looks at a page for customers here, in seconds. */
const SECONDS = 30;

/** Somebody new has opened a share. One that nobody has sent yet isn't counted. */
export function noteVisit({ shares, visits, visitors }: State, shareId: string | null): void {
  if (!shares.some(({ id }) => id === shareId)) return;
  const visitor = newVisitor(visitors);
  visitors.push(visitor);
  const viewId = Math.max(...visits.map((visit) => visit.viewId)) + 1;
  visits.push({ viewId, shareId: shareId!, visitorId: visitor.id, time: Date.now(), seconds: SECONDS });
}
