import { afterAll, beforeAll, expect, it, vi } from "vitest";
import type { User } from "@/common/User";
import type { api as Api } from "@/net/api";
import { dayOf } from "./dates";
import { appHeaders } from "./http/cors";
import { DAY } from "./seed/calendar";
import { example } from "./seed/examples";
import { serve, type RunningSandbox } from "./serve";

let sandbox: RunningSandbox;
let api: typeof Api;

const page = `<!doctype html><script type="application/json" id="build-config">{}</script>`;

/**
 * Loads the page before the app's modules, which read their settings from the page. The modules are reset first, because the
 * sandbox has already imported some of them.
 */
beforeAll(async () => {
  sandbox = await serve({ port: 0, middleware: { page: () => page, handle: (_request, _response, next) => next() } });
  document.body.innerHTML = await (await fetch(sandbox.address)).text();
  vi.resetModules();
  ({ api } = await import("@/net/api"));
});

afterAll(() => sandbox.close());

it("replies to the app's own calls in each protocol", async () => {
  const { mobile } = example.adviser;
  expect(await api.login({ mobile, password: "wrong" })).toMatchObject({ success: false, msg: "手机号或密码错误" });

  const { success, data } = await api.login({ mobile, password: example.password });
  expect(success).toBe(true);
  const { userStorage } = await import("@/storage/userStorage");
  await userStorage.saveUser(data as User);

  expect(await api.getMyInfo()).toMatchObject({ success: true, data: { name: "林晓峰", manager: true } });
  expect(await api.getConfig({ token: data?.token })).toMatchObject({ success: true, data: { showIns: true } });
  expect(await api.getEntSystem({ entId: 11, systemCode: "poc" })).toMatchObject({ success: true, data: true });
  expect(await api.isAreaOpenIns({ entId: 11, insuranceArea: "Hongkong" })).toEqual({ statusCode: 0, data: true });
  expect(await api.getParentId()).toMatchObject({ success: true });
  // Uses yesterday, because there may be no visitors today yet.
  const day = dayOf(Date.now() - DAY);
  const [first] = (await api.getRankList({ day })).param!.ranks!;
  expect(await api.setRankPraise({ day, receiverId: first!.ownerId })).toMatchObject({ success: true });
  expect(await api.insReservationDelete({ entId: 11, reservationId: 1 })).toMatchObject({ statusCode: expect.any(Number) });
});

it("pages through the moments, and names the adviser who has forwarded an entry", async () => {
  const pageOf = async (number: number) =>
    (await api.getV2ContentList({ pageNo: number, page: number, pageSize: 20 })).param?.content ?? [];
  const [first, second] = [await pageOf(0), await pageOf(1)];
  expect(first).toHaveLength(20);
  expect(second.length).toBeGreaterThan(0);
  expect(new Set([...first, ...second].map(({ id }) => id)).size).toBe(20 + second.length);

  const { id, mediaId } = first.find(({ media, userName }) => media === "HEADLINE" && !userName)!;
  const association = { "association.realm": "HEADLINE", "association.entityId": mediaId } as const;
  await api.momentForward({ type: "SHARE_CHAT", "respondent.realm": "CONTENT", "respondent.entityId": id, ...association });
  expect((await pageOf(0)).find((entry) => entry.id === id)).toMatchObject({ userName: "林晓峰" });
});

it("allows all headers of the app's calls from another origin", async () => {
  const fetchSpy = vi.spyOn(globalThis, "fetch");
  await Promise.all([api.getMyInfo(), api.getConfig({}), api.isAreaOpenIns({ entId: 11, insuranceArea: "Hongkong" })]);
  await Promise.all([api.getParentId(), api.getBusinessHomePageIns({ entId: 11 })]);
  const sent = new Set(fetchSpy.mock.calls.flatMap(([, init]) => Object.keys(init!.headers!)));
  // Browsers always allow this header.
  expect([...sent].filter((name) => !appHeaders.includes(name))).toEqual(["Accept"]);
  expect(sent).toContain("clientHost");
});
