import { describe, expect, it } from "vitest";
import { screenName } from "@/common/screenName";
import type { MaybeSignedIn } from "@/common/User";
import { adviser } from "@tests/support/screens";
import { operationPage, pushRouting, readNotice } from "./pushRouting";

const context: MaybeSignedIn = { token: "t", user: { ...adviser, id: 1 } };

describe("readNotice", () => {
  it.each([
    ["a record whose `extra` is a record", { extra: { noticeType: 16, identifier: "a" } }],
    ["a record whose `extra` is JSON text", { extra: '{"noticeType":"16","identifier":"a"}' }],
    ["JSON text with such a record", JSON.stringify({ extra: '{"noticeType":"16","identifier":"a"}' })],
  ])("reads %s", (_form, message) => {
    expect(readNotice(message)).toEqual({ noticeType: 16, identifier: "a" });
  });

  it.each([undefined, null, "", "{", "7", {}, { extra: null }, { extra: "{" }, { extra: { noticeType: "soon" } }])(
    "ignores %j",
    (message) => {
      expect(readNotice(message)).toBeUndefined();
    },
  );
});

describe("pushRouting", () => {
  const open = (extra: object) => pushRouting(readNotice({ extra })!, context);

  it.each([
    [
      { noticeType: 16, nickName: "林晓", identifier: "im7" },
      screenName.IM_CONVERSATION_DETAIL,
      { data: { title: "林晓", convType: 1, sender: "im7" } },
    ],
    [
      { noticeType: 5, id: 9, name: "稳盈", newTemplate: 1 },
      screenName.SERVICE_DETAIL,
      { title: "稳盈", product: { id: 9, name: "稳盈" }, newTemplate: 1, context },
    ],
    [
      { noticeType: 12, id: 1001 },
      screenName.INVESTOR_DETAIL,
      { title: "客户信息", investor: { id: 1001 }, user: context.user, token: "t" },
    ],
    [{ noticeType: 6, no: "YY600002", status: "3" }, screenName.STUDIO_APPOINT, { ...context, appointStatus: 3 }],
    [{ noticeType: 9, id: 3, name: "周明" }, screenName.INVITATIONS_DETAIL, { id: 3, name: "周明" }],
    [{ noticeType: 99 }, screenName.CALENDAR_LIST, {}],
  ])("%j opens %s", (extra, screen, props) => {
    expect(open(extra)).toEqual({ screen, props });
  });

  it("encodes the notice's id into the page address", () => {
    expect(open({ noticeType: 3, id: "a&token=x" })).toMatchObject({
      props: { source: { uri: expect.stringContaining("value=a%26token%3Dx&entId=") } },
    });
  });

  it("refreshes the adviser instead of opening a screen when a cooperation notice says so", () => {
    expect(open({ noticeType: 9, ifaNotice: "1" })).toEqual({ refreshUser: true });
  });

  it("opens nothing for a forced logout or an unknown type", () => {
    expect(open({ noticeType: 11 })).toBeUndefined();
    expect(open({ noticeType: 55 })).toBeUndefined();
  });
});

describe("operationPage", () => {
  it("opens web pages of operation messages only", () => {
    const page = (noticeType: number, url: string) => operationPage({ noticeType, url });
    expect(page(17, "https://a.example/x")).toMatchObject({
      screen: screenName.H5SCREEN,
      props: { source: { uri: "https://a.example/x" } },
    });
    expect(page(17, "javascript:alert(1)")).toBeUndefined();
    expect(page(3, "https://a.example/x")).toBeUndefined();
  });
});
