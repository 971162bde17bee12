/*
 * Checks which way `shareProduct` sends a product, as a mini-program card or as a link, and what
 * it records. The functions that send and record are replaced by mocks, and a bare `Screen` serves
 * as the host for the share sheet. Each test offers a product, picks a target by its label and
 * then compares the mocks' calls.
 */
import { act, screen as dom } from "@testing-library/react";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { api, enumType, global, ShareUtil } from "@/common";
import { Screen } from "@/uiKit";
import { renderAsync, press, signIn } from "@tests/support/screens";
import { shareProduct } from "./shareProduct";

const { KRO, KRO_PLEXA } = enumType.systemType;

/**
 * The name contains ` & ` to show that the path of the mini-program isn't encoded. `id` and
 * `outId` differ, so a mix-up of the two would fail the tests.
 */
const fund = { id: 20101, outId: "kp20101", name: "启明 & 量化", property: 5, text: "回撤小", img: "https://oss/a.png" };
const sent = {
  share: vi.fn<typeof ShareUtil.share>(),
  shareMin: vi.fn<typeof ShareUtil.shareMin>(),
  record: vi.fn<typeof api.momentForward>(),
};
let host: Screen;

beforeEach(async () => {
  await signIn({ token: "t1" });
  vi.spyOn(ShareUtil, "share").mockImplementation(sent.share.mockReset());
  vi.spyOn(ShareUtil, "shareMin").mockImplementation(sent.shareMin.mockReset());
  vi.spyOn(api, "momentForward").mockImplementation(sent.record.mockReset().mockResolvedValue({ success: true }));
  // This `param` is the id expected later as `parentId` in the page's parameters and as `id` in
  // the record.
  vi.spyOn(api, "getParentId").mockResolvedValue({ success: true, param: "s1" });
  // By default the enterprise has a mini-program, so the card is sent unless a test changes this.
  vi.spyOn(api, "weChatIsHaveSp").mockResolvedValue({ success: true, data: true });
  // React calls the ref with `null` on unmounting, and `?? host` then keeps the last screen.
  await renderAsync(<Screen ref={(screen) => void (host = screen ?? host)} />);
});

// The edition is global, so it has to be reset, or the Plexa case would affect later tests.
afterEach(() => void (global.appSystemVersion = KRO));

const offer = (product: Parameters<typeof shareProduct>[1]) => act(() => shareProduct(host, product));
const pick = (target: string) => press(dom.getByText(target));

it.each([
  [
    "PRODUCT",
    "朋友圈",
    "pages/service/openPage/openPage?productId=20101&faOutId=fa101&enterSource=1&shareRegisterSource=1&shareRegisterSourceId=kp20101&shareRegisterSourceTitle=启明 & 量化&parentId=s1",
  ],
  [
    "LM",
    "微信好友",
    "pages/service/detail/detail?productId=20101&faOutId=fa101&firstProperty=2&enterSource=1&shareRegisterSource=9&shareRegisterSourceId=kp20101&shareRegisterSourceTitle=启明 & 量化&parentId=s1",
  ],
] as const)("sends a %s as a mini-program card, and records that once", async (family, target, path) => {
  await offer({ family, ...fund });
  // Opening the sheet records nothing yet; the record follows the choice of a target.
  expect(sent.record).not.toHaveBeenCalled();
  await pick(target);
  const [title, picture, opened] = sent.shareMin.mock.calls[0]!;
  expect([title, picture, opened]).toEqual([fund.name, expect.stringMatching(/^https:\/\/oss\/a\.png\?x-oss-process=.*h_768,w_960/), path]);
  expect(sent.record.mock.calls).toEqual([
    [{ type: "SHARE_CHAT", "respondent.realm": family, "respondent.entityId": "kp20101", id: "s1", title: fund.name }],
  ]);
  expect(sent.share).not.toHaveBeenCalled();
});

it.each([
  ["where the enterprise has no mini-program", KRO],
  ["in the Plexa edition", KRO_PLEXA],
])("sends a link %s, with the same id as in the record", async (_where, edition) => {
  global.appSystemVersion = edition;
  // In the Plexa case the mini-program is available, so the edition alone must cause the link. In
  // the other case only its absence does.
  vi.mocked(api.weChatIsHaveSp).mockResolvedValue({ success: true, data: edition === KRO_PLEXA });
  const link = vi.spyOn(api, "getMarketingH5Url").mockImplementation(async (page) => `https://h5${page}`);
  await offer({ family: "INS", ...fund, outId: "20101", options: 1 });
  // `options: 1` offers just the WeChat friend, so the moments must be missing from the sheet.
  expect(dom.queryByText("朋友圈")).toBeNull();
  await pick("微信好友");
  expect(sent.share.mock.calls[0]![2]).toBe("https://h5/share/insProduct");
  expect(link.mock.calls[0]![1]).toEqual({
    value: 20101,
    title: fund.name,
    entId: 11,
    faId: "fa101",
    parentId: "s1",
    firstProperty: 3,
    property: 5,
    shareRegisterSource: 10,
    shareRegisterSourceId: "20101",
    shareRegisterSourceFaId: "fa101",
  });
  expect(sent.record.mock.calls).toMatchObject([[{ id: "s1", "respondent.realm": "INS" }]]);
});

it("offers no share without an id for counting its visits", async () => {
  vi.spyOn(api, "getParentId").mockResolvedValue({ success: false, msg: "服务繁忙" });
  await offer({ family: "PRODUCT", ...fund });
  // `getByText` throws if the text is absent, so this line is an assertion too.
  dom.getByText("服务繁忙");
  expect(dom.queryByText("微信好友")).toBeNull();
});
