import { act, fireEvent, render, type RenderResult, screen } from "@testing-library/react";
import type { ReactNode } from "react";
import { type MockInstance, vi } from "vitest";
import type { User } from "@/common/User";
import type { Navigator } from "@/navigation/Navigator";
import { api } from "@/net/api";
import { type CallName, catalogue } from "@/net/catalogue";
import { noteSource } from "@/net/sourceCalls";
import { userStorage } from "@/storage/userStorage";

/** Who is signed in, where a test doesn't say otherwise. */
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

/** Signs the adviser in, with whatever is special about them. */
export const signIn = (special?: Partial<User>): Promise<void> => userStorage.saveUser({ ...adviser, ...special });

/** Draws a screen, with what the first replies bring. */
export const renderAsync = (view: ReactNode): Promise<RenderResult> => act(async () => render(view));

/** Taps a button by its name, something of another role, or what is given, and waits for what comes of it. */
export const press = (target: string | RegExp | Element, role = "button"): Promise<void> =>
  act(async () => void fireEvent.click(target instanceof Element ? target : screen.getByRole(role, { name: target })));

let now = performance.now();

/** Each tap comes a second after the last. Two quick ones would count as one. */
export function spaceOutTaps(): void {
  vi.spyOn(performance, "now").mockImplementation(() => (now += 1000));
}

/** For a screen that stands alone, in front of nothing. */
export const fakeNavigator = (told: Partial<Navigator> = {}): Navigator =>
  ({
    isInFront: () => true,
    isRootReplaced: () => false,
    onEvent: () => () => {},
    setDrawerEnabled() {},
    setStyle() {},
    ...told,
  }) as Navigator;

/** Mocks a call. Queries and lists that use the mock reload after `invalidate(name)`, as they do with the call itself. */
export function mockCall<Name extends CallName>(name: Name, answer: (typeof api)[Name]): MockInstance {
  const send = answer as (...args: unknown[]) => unknown;
  const calls = api as unknown as Record<string, (...args: unknown[]) => unknown>;
  return vi.spyOn(calls, name).mockImplementation((...args) => {
    noteSource(catalogue[name]);
    return send(...args);
  });
}
