// @vitest-environment node
import { beforeEach, expect, it } from "vitest";
import type { ContentReader, OwnerContent } from "@/net/records/OwnerContent";
import type { Page } from "@/net/records/Page";
import type { WechatArticle } from "@/net/records/WechatArticle";
import { recordVisit } from "../../changes/recordVisit";
import { forwardedPage } from "../../pages/forwardedPage";
import { requestBy } from "../../platform/requestBy";
import { example } from "../../seed/examples";
import { ownerEntries } from "../ownerEntries";
import { shares } from "../shares";
import { forwardings } from "./forwardings";

let request: ReturnType<typeof requestBy>;
const history = () => (forwardings.listMomentsHistoryArticle!({}, request) as Page<OwnerContent>).content!;
const readers = (entityId: number) =>
  forwardings.listActivityReceiver!({ realm: "OWNER_CONTENT", entityId }, request) as Page<ContentReader>;
const pageOf = (id: number, more = {}) =>
  forwardedPage(new URLSearchParams({ value: String(id), ...more }), request.platform, request.origins);
const input = "https://mp.weixin.qq.com/s/daily-1";
const save = () =>
  forwardings.saveOwnerContent!({ uri: { input, output: "http://localhost:2/oss/a.html" }, title: "养老" }, request) as OwnerContent;

beforeEach(() => {
  request = requestBy();
});

it("shows the same number of an article's readers in both calls, and counts new ones", () => {
  const [, shared] = history();
  expect(shared!.viewNumber).toBe(7);
  expect(readers(shared!.id)).toMatchObject({ totalElements: 7, content: Array.from({ length: 7 }, () => expect.anything()) });

  const { id } = save();
  expect(history()[0]).toMatchObject({ id, viewNumber: 0, timeShared: undefined });
  shares.momentForward!({ id: "s1", type: "SHARE_CHAT", "respondent.realm": "OWNER_CONTENT", "respondent.entityId": id }, request);
  const { visitorId } = recordVisit(request.state, "s1")!;
  expect(history()[0]).toMatchObject({ id, viewNumber: 1, timeShared: expect.any(String) });
  expect(readers(id).content).toMatchObject([{ wechat: { id: String(visitorId) } }]);
});

it("lists the articles that advisers have sent most within a day, each once", () => {
  const popular = () => (forwardings.listWechatArticle!({}, request) as Page<WechatArticle>).content!;
  const [first, ...others] = popular();
  expect(others.every(({ shareTimes }) => shareTimes! < first!.shareTimes!)).toBe(true);
  const { id } = save();
  for (let times = 0; times < 9; times++) {
    shares.momentForward!({ id: `s${times}`, type: "SHARE_CHAT", "respondent.realm": "OWNER_CONTENT", "respondent.entityId": id }, request);
  }
  expect(popular()[0]).toMatchObject({ url: input });
  expect(popular().filter(({ url }) => url === input)).toHaveLength(1);
});

it("shows customers the article between the card and the services, until it is deleted", () => {
  const [{ id, title }] = history() as [OwnerContent];
  const parts = ["联系我", title, example.investmentProduct.name];
  const shown = (page: string) => parts.filter((part) => page.includes(part));
  expect(shown(pageOf(id))).toEqual(parts);
  expect(shown(pageOf(id, { hideCard: "true" }))).toEqual(parts.slice(1));
  const setting = { "respondent.realm": "OWNER_CONTENT", "respondent.entityId": id, hide: "true" } as const;
  void ownerEntries.postOwnerConfig!(setting, request);
  expect(shown(pageOf(id))).toEqual(parts.slice(1));

  const colleague = requestBy(example.colleague.id, request.platform);
  expect(() => forwardings.deleteMomentsHistoryArticle!({ ownerContentId: id }, colleague)).toThrow("文章已删除");
  void forwardings.deleteMomentsHistoryArticle!({ ownerContentId: id }, request);
  expect(history().map((one) => one.id)).not.toContain(id);
  expect(pageOf(id)).toContain("内容已失效");
  expect(save().id).not.toBe(id);
});
