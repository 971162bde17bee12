import { changes } from "./changes";
import { findStack, openScreens } from "./navigationState";
import type { NavigationState, OpenScreen } from "./navigationState";

export interface WayOut {
  command: string;
  change: (state: NavigationState) => NavigationState;
}

/**
 * How a screen closes, by the way it was opened; none for a root, for one that is covered or closed
 * already, and for the lock, which closes itself alone.
 */
export function wayOut(state: NavigationState, { id, stack: stackId }: OpenScreen): WayOut | undefined {
  if (state.drawer?.screen.id === id) return { command: "closeDrawer", change: (now) => changes.moveDrawer(now, false, true) };
  const stack = findStack(state, stackId);
  if (!stack) return undefined;
  if (stack.lightBox?.id === id) return { command: "dismissLightBox", change: changes.dismissLightBox };
  const open = openScreens(stack);
  const front = open.at(-1);
  if (front?.id !== id || front.style.staysInFront) return undefined;
  if (open.length > 1) return { command: "pop", change: (now) => changes.pop(now, stackId) };
  return state.modals.includes(stack) ? { command: "dismissModal", change: (now) => changes.dismissModal(now, stackId) } : undefined;
}
