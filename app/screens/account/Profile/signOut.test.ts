import { beforeEach, expect, it, vi } from "vitest";
import { changeEnvDomain, enumType, env, global, imInfoStorage, storage, userStorage } from "@/common";
import { buildConfig } from "@/common/buildConfig";
import { chinaDay } from "@/common/serverTime";
import { ImModule } from "@/native/chat/ImModule";
import { keyValueStore } from "@/native/keyValueStore";
import { store } from "@/store";
import { signIn } from "@tests/support/screens";
import { signOut } from "./signOut";

const { KRO, KRO_PLEXA } = enumType.systemType;
const enterprise = { shortCode: "TAVIX2", domainAddr: "https://enterprise.example", investorAddr: "https://h5.enterprise.example" };
const gestureLock = { enable: true, password: "0" };

beforeEach(async () => {
  vi.stubGlobal("fetch", () => Promise.reject(new TypeError("Failed to fetch")));
  env.kro = changeEnvDomain(enterprise).kro;
  await signIn({ token: "token" });
  await storage.save(global.STORAGE_GLOBAL_IM_CONTEXT, { userSig: "signature" });
  await storage.save(global.STORAGE_GLOBAL_ENTERPRISE_INFO, enterprise);
  await storage.save(global.STORAGE_GLOBAL_TODAYNEW_ADD, { date: "2020-01-01", newAdds: 5 });
  await storage.save("user_101_gesture", gestureLock);
});

it.each([
  ["keeps the server's addresses", KRO, enterprise.domainAddr, enterprise],
  ["resets the server's addresses in the Plexa edition", KRO_PLEXA, buildConfig.domain.baseService, null],
])("signs out without a network, and %s", async (_, edition, address, left) => {
  global.appSystemVersion = edition;
  vi.spyOn(ImModule, "logout").mockRejectedValue(new Error("not started"));
  await signOut();
  expect(store.getState().user).toEqual({ user: null, logoutSuccess: true });
  expect(await userStorage.getUser()).toBeNull();
  expect(await imInfoStorage.getImInfo()).toBeNull();
  expect(await storage.get(global.STORAGE_GLOBAL_TODAYNEW_ADD)).toEqual({ date: chinaDay(), newAdds: 0 });
  expect(await storage.get("user_101_gesture")).toEqual(gestureLock);
  expect(env.kro.baseService).toBe(address);
  expect(await storage.get(global.STORAGE_GLOBAL_ENTERPRISE_INFO)).toEqual(left);
});

it("signs out if the phone's storage is full", async () => {
  vi.spyOn(keyValueStore, "set").mockRejectedValue(new Error("手机存储空间不足"));
  await signOut();
  expect(await userStorage.getUser()).toBeNull();
});
