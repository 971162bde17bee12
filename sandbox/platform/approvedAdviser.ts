import type { Adviser } from "../seed/advisers";
import { isApproved } from "../selectors/advisers";
import type { Platform } from "./Platform";

/** Returns the adviser with this token, if signed in and approved. */
export function approvedAdviser({ sessions, state }: Platform, token: string): Adviser | undefined {
  const adviserId = sessions.find(token)?.adviserId;
  return state.advisers.find((adviser) => adviser.id === adviserId && isApproved(adviser));
}
