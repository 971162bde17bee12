import { beforeEach, expect, it, vi } from "vitest";
import { env } from "@/common/env";
import { physicalKey } from "@/storage/storage";
import { changeAppRoot, type Root } from "@/store/slices/app";
import { createStore } from "@/store/store";
import { reloadOnSignInElsewhere } from "./reloadOnSignInElsewhere";

const store = createStore();
const key = physicalKey("kro.global.context");
const adviser = (token: string) => JSON.stringify({ id: 101, token });

beforeEach(() => vi.stubGlobal("location", { reload: vi.fn<() => void>() }));

reloadOnSignInElsewhere(store);

it.each<[what: string, root: Root, before: string | null, after: string | null, reloads: boolean]>([
  ["a change of adviser inside the app", "after-login", adviser("a"), adviser("b"), true],
  ["a sign-out inside the app", "after-login", adviser("a"), null, true],
  ["a change of adviser on the sign-in forms", "login", adviser("a"), adviser("b"), true],
  ["a first sign-in on the sign-in forms", "login", null, adviser("b"), true],
  ["a sign-out on the sign-in forms", "login", adviser("a"), null, false],
  ["a change of the same adviser's record", "after-login", adviser("a"), adviser("a").replace("101", "102"), false],
])("reloads the tab after %s, if necessary", (_what, root, oldValue, newValue, reloads) => {
  store.dispatch(changeAppRoot(root));
  window.dispatchEvent(Object.assign(new Event("storage"), { key, oldValue, newValue }));
  expect(location.reload).toHaveBeenCalledTimes(Number(reloads));
});

it("doesn't reload when another version's data are deleted", () => {
  store.dispatch(changeAppRoot("after-login"));
  window.dispatchEvent(Object.assign(new Event("storage"), { key: `1.${key}`, oldValue: adviser("a") }));
  expect(location.reload).not.toHaveBeenCalled();
});

it("doesn't reload the choice of an enterprise, which would sign out an adviser under review", () => {
  vi.spyOn(env, "isPlexa", "get").mockReturnValue(true);
  store.dispatch(changeAppRoot("login"));
  const changeStoredUser = (user: object) =>
    window.dispatchEvent(Object.assign(new Event("storage"), { key, newValue: JSON.stringify(user) }));
  changeStoredUser({ token: "a", identifiedAuth: 1, status: 0 });
  expect(location.reload).not.toHaveBeenCalled();
  changeStoredUser({ token: "a", identifiedAuth: 1, status: 1 });
  expect(location.reload).toHaveBeenCalledOnce();
});
