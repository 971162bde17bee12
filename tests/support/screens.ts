import { act, fireEvent, render, type RenderResult, screen } from "@testing-library/react";
import type { ReactNode } from "react";
import { type MockInstance, vi } from "vitest";
import type { User } from "@/common/User";
import type { Navigator } from "@/navigation/Navigator";
import { api } from "@/net/api";
import { type CallName, catalogue } from "@/net/catalogue";
import { addSource } from "@/net/sourceCalls";
import { userStorage } from "@/storage/userStorage";

/** The adviser whom `signIn` signs in by default. */
export const adviser: User = {
  id: 101,
  entId: 11,
  outId: "fa101",
  name1: "key",
  name: "林晓峰",
  mobile: "13800138000",
  status: 1,
  identifiedAuth: 1,
  token: "t",
};

/** Signs in the adviser, with these changes of their record. */
export const signIn = (changes?: Partial<User>): Promise<void> => userStorage.saveUser({ ...adviser, ...changes });

/** Renders a screen and waits for its first replies. */
export const renderAsync = (view: ReactNode): Promise<RenderResult> => act(async () => render(view));

/** Taps an element, or the button with this name, and waits for the result. `role` finds other elements by their name. */
export const press = (target: string | RegExp | Element, role = "button"): Promise<void> =>
  act(async () => void fireEvent.click(target instanceof Element ? target : screen.getByRole(role, { name: target })));

let now = performance.now();

/** Makes each tap occur a second after the previous one, because the app ignores the second of two quick taps. */
export function spaceOutTaps(): void {
  vi.spyOn(performance, "now").mockImplementation(() => (now += 1000));
}

/** Returns a navigator for a single screen, which is always in front. `overrides` replaces some of its methods. */
export const fakeNavigator = (overrides: Partial<Navigator> = {}): Navigator =>
  ({
    isInFront: () => true,
    isRootReplaced: () => false,
    onEvent: () => () => {},
    setDrawerEnabled() {},
    setStyle() {},
    ...overrides,
  }) as Navigator;

/** Mocks a call. Queries and lists that use the mock reload after `invalidate(name)`, as they do with the call itself. */
export function mockCall<Name extends CallName>(name: Name, answer: (typeof api)[Name]): MockInstance {
  const send = answer as (...args: unknown[]) => unknown;
  const calls = api as unknown as Record<string, (...args: unknown[]) => unknown>;
  return vi.spyOn(calls, name).mockImplementation((...args) => {
    addSource(catalogue[name]);
    return send(...args);
  });
}
