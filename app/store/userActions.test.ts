import { beforeEach, expect, it, vi } from "vitest";
import { global } from "@/common/global";
import type { User } from "@/common/User";
import { keyValueStore } from "@/native/keyValueStore";
import { storage } from "@/storage/storage";
import { userStorage } from "@/storage/userStorage";
import { noteForward } from "./slices/forwards";
import { createStore, type AppStore } from "./store";
import { userActions } from "./userActions";

const adviser = { id: 101, token: "new", name: "林晓峰", mobile: "13800138000", outId: "fa101", honors: "年度最佳" } as User;
let store: AppStore;

beforeEach(async () => {
  store = createStore();
  await userStorage.saveUser(adviser);
});

it.each(["reset", "loginSuccess"] as const)("%s lays a reply over the stored record, and keeps the token", async (action) => {
  // The reply was asked for with a token that has been renewed since.
  const reply = { id: "101", token: "old", mobile: "13900139000", outId: undefined, honors: "" } as unknown as User;
  await store.dispatch(userActions[action](reply));
  const expected = { ...adviser, mobile: "13900139000", honors: "" };
  expect(await userStorage.getUser()).toEqual(expected);
  expect(store.getState().user.user).toEqual(expected);
});

it.each(["reset", "loginSuccess"] as const)("%s takes nothing that comes after its adviser has signed out", async (action) => {
  await store.dispatch(userActions.logoutSuccess());
  await store.dispatch(userActions[action](adviser));
  expect(await userStorage.getUser()).toBeNull();
  expect(store.getState().user).toEqual({ user: null, logoutSuccess: true });

  const next = { id: 102, token: "next" } as User;
  await userStorage.saveUser(next);
  await store.dispatch(userActions[action](adviser));
  expect(await userStorage.getUser()).toEqual(next);
  expect(store.getState().user).toEqual({ user: null, logoutSuccess: true });
});

it("loses on a phone without room the copy of what has changed, and nothing else", async () => {
  vi.spyOn(keyValueStore, "set").mockRejectedValue(new Error("手机存储空间不足"));
  const changed = { ...adviser, name: "林晓" };
  await store.dispatch(userActions.reset({ id: 101, name: "林晓" }));
  expect(store.getState().user.user).toEqual(changed);
  expect(await userStorage.getUser()).toEqual(changed);

  await userStorage.deleteUser();
  await expect(userStorage.saveUser(adviser)).rejects.toThrow("手机存储空间不足");
  expect(await userStorage.getUser()).toBeNull();
});

it("leaves nothing of an adviser's enterprise to the next one", async () => {
  const introduction = global.STORAGE_GLOBAL_ENTERPRISE_INTRODUCTION;
  await storage.save(introduction, "<p>天维财富</p>");
  store.dispatch(noteForward(1, { userName: "林晓峰 转发过", timeShared: "2026-01-05T09:31:00" }));
  await store.dispatch(userActions.logoutSuccess());
  expect(await storage.get(introduction)).toBeNull();
  expect(store.getState().forwards).toEqual({});
});
