import { changes } from "./changes";
import { findStack, openScreens } from "./navigationState";
import type { NavigationState, OpenScreen } from "./navigationState";

export interface CloseCommand {
  command: string;
  change: (state: NavigationState) => NavigationState;
}

/**
 * Returns the command that closes a screen, depending on how it was opened. Returns undefined for roots, for covered or
 * closed screens, and for the lock, which only closes itself.
 */
export function getCloseCommand(state: NavigationState, { id, stack: stackId }: OpenScreen): CloseCommand | undefined {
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
