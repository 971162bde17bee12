import { beforeEach, expect, it, vi } from "vitest";
import { global } from "@/common/global";
import type { User } from "@/common/User";
import { GrowingIO } from "@/native/GrowingIO";
import { keyValueStore } from "@/native/keyValueStore";
import { api } from "@/net/api";
import { pauseDownloads } from "@/storage/downloads/pauseDownloads";
import { storage } from "@/storage/storage";
import { userStorage } from "@/storage/userStorage";
import { notifyEnterpriseSettingsChange } from "./enterpriseSettingsChange";
import { fetchCateGoryList } from "./serviceActions";
import { addForward } from "./slices/forwards";
import { setLayout } from "./slices/npdc";
import { createStore, type AppStore } from "./store";
import { userActions } from "./userActions";

vi.mock("@/storage/downloads/pauseDownloads");

const adviser = { id: 101, token: "new", name: "林晓峰", mobile: "13800138000", outId: "fa101", honors: "年度最佳" } as User;
let store: AppStore;

beforeEach(async () => {
  store = createStore();
  await userStorage.saveUser(adviser);
});

it.each(["reset", "loginSuccess"] as const)("%s merges a reply into the stored record, and keeps the token", async (action) => {
  // The request was sent with an earlier token.
  const reply = { id: "101", token: "old", mobile: "13900139000", outId: undefined, honors: "" } as unknown as User;
  await store.dispatch(userActions[action](reply));
  const expected = { ...adviser, mobile: "13900139000", honors: "" };
  expect(await userStorage.getUser()).toEqual(expected);
  expect(store.getState().user.user).toEqual(expected);
});

it.each(["reset", "loginSuccess"] as const)("%s ignores replies that arrive after the adviser has signed out", async (action) => {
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

it("keeps changes in memory if the phone's storage is full, but refuses a new sign-in", async () => {
  vi.spyOn(keyValueStore, "set").mockRejectedValue(new Error("手机存储空间不足"));
  const changed = { ...adviser, name: "林晓" };
  await store.dispatch(userActions.reset({ id: 101, name: "林晓" }));
  expect(store.getState().user.user).toEqual(changed);
  expect(await userStorage.getUser()).toEqual(changed);

  await userStorage.deleteUser();
  await expect(userStorage.saveUser(adviser)).rejects.toThrow("手机存储空间不足");
  expect(await userStorage.getUser()).toBeNull();
});

it("removes all data of the adviser and their enterprise at a sign-out", async () => {
  const introduction = global.STORAGE_GLOBAL_ENTERPRISE_INTRODUCTION;
  await storage.save(introduction, "<p>天维财富</p>");
  const initial = store.getState();
  const reply = { success: true, data: { list: [{ id: 1, name: "私募基金", icon: "", firstProperty: 1, visible: true }] } };
  vi.spyOn(api, "categoryList").mockResolvedValue(reply as Awaited<ReturnType<typeof api.categoryList>>);
  await store.dispatch(fetchCateGoryList({ assets: "" }));
  expect(store.getState().service.categoryList).toHaveLength(1);
  store.dispatch(addForward(1, { userName: "林晓峰 转发过", timeShared: "2026-01-05T09:31:00" }));
  store.dispatch(setLayout({ key: "fund", data: { layoutId: 1 } }));
  GrowingIO.setUserId("fa101");
  const clearUserId = vi.spyOn(GrowingIO, "clearUserId");
  vi.mocked(pauseDownloads).mockClear();

  await store.dispatch(userActions.logoutSuccess());
  // The next enterprise's settings arrive.
  notifyEnterpriseSettingsChange();
  expect(await storage.get(introduction)).toBeNull();
  expect(store.getState()).toEqual({ ...initial, user: { user: null, logoutSuccess: true } });
  expect(clearUserId).toHaveBeenCalledOnce();
  expect(pauseDownloads).toHaveBeenCalledOnce();
});

it("keeps the first reason for a sign-out", async () => {
  await store.dispatch(userActions.logoutSuccess());
  await store.dispatch(userActions.logoutSuccess("登录已失效，请重新登录"));
  expect(store.getState().user.notice).toBeUndefined();

  // An adviser under review signs in and out again without having entered the app.
  await userStorage.saveUser(adviser);
  for (const notice of ["您的账号已在其他设备登录", "登录已失效，请重新登录"]) await store.dispatch(userActions.logoutSuccess(notice));
  expect(store.getState().user.notice).toBe("您的账号已在其他设备登录");
});
