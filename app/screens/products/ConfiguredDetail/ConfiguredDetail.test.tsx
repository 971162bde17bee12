/*
 * Renders the whole detail page of a layout-configured product against mocked server calls and
 * follows it from loading to sharing. The setup before each test describes a visible product with
 * four layout modules and no summary, and each test overrides only the replies it is about. Later
 * tests cover closing, reloading, retrying and the two ways of sending. Native share functions are
 * replaced by spies, whose arguments are then read by position.
 */
import { act, render, screen as dom } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { env, screenName } from "@/common";
import { ShareUtil } from "@/native/sharing/ShareUtil";
import { api } from "@/net/api";
import { invalidate } from "@/net/liveData";
import type { ConfiguredProductDetail } from "@/net/records/ConfiguredProduct";
import type { LayoutModel } from "@/net/records/LayoutModel";
import { renderAsync, fakeNavigator, mockCall, press, signIn, spaceOutTaps } from "@tests/support/screens";
import { ConfiguredDetail } from "./ConfiguredDetail";

/**
 * Open for reservations and sendable as it stands: both totals are missing, which means no limit.
 */
const product: ConfiguredProductDetail = { name: "启航混合策略", releaseStatus: 1, advisorShareConfig: 1, canReservationStatus: true };
const ref = { no: "NP1", templateId: 611 };

const model = (code: string, modelName: string, ordinal: number, status = 1): LayoutModel => ({
  id: ordinal,
  modelId: 10 + ordinal,
  code,
  modelName,
  ordinal,
  status,
});
/**
 * Deliberately out of order, and "detail" has status 0. Sorting by `ordinal` and dropping that one
 * gives 概况 (1), 净值 (3), 其他 (4).
 */
const models = [model("value", "净值", 3), model("basic", "概况", 1), model("detail", "介绍", 2, 0), model("other", "其他", 4)];

const visible = vi.fn<typeof api.getProductVisibleStatus>();
const together = vi.fn<typeof api.getAppProductDetailTogether>();
const record = vi.fn<typeof api.momentForward>();

// The three shared mocks are reset here, so replies queued or calls counted in one test don't
// reach the next.
beforeEach(async () => {
  spaceOutTaps();
  await signIn({ name1: "a+b" });
  mockCall("getProductVisibleStatus", visible.mockReset().mockResolvedValue({ success: true, data: true }));
  vi.spyOn(api, "getAppProductDetailTogether").mockImplementation(together.mockReset());
  vi.spyOn(api, "momentForward").mockImplementation(record.mockReset().mockResolvedValue({ success: true }));
  vi.spyOn(api, "getParentId").mockResolvedValue({ success: true, param: "share 1" });
  vi.spyOn(api, "weChatIsHaveSp").mockResolvedValue({ success: true, data: true });
  vi.spyOn(api, "getLayoutIdByCode").mockResolvedValue({ success: true, data: { layoutId: 1 } });
  // The layout of the summary is refused by default, so the page has to open without it.
  vi.spyOn(api, "getLayoutUi").mockResolvedValue({ success: false });
  vi.spyOn(api, "getLayoutConfig").mockResolvedValue({ success: true, data: models });
  vi.spyOn(api, "getServiceModule").mockResolvedValue({ success: true, data: {} });
  vi.spyOn(api, "getServiceDetailModuleObj").mockResolvedValue({ success: true, data: [] });
});

/**
 * The reply must be set before rendering, because the screen requests the product as it opens.
 */
async function open(known: Partial<ConfiguredProductDetail> = {}) {
  together.mockResolvedValue({ success: true, data: { ...product, ...known } });
  return renderAsync(<ConfiguredDetail product={ref} />);
}

const tabs = () => dom.getAllByRole("tab").map(({ textContent }) => textContent);

it("shows the modules that the enterprise has chosen, in its order, even without a summary", async () => {
  const opened = vi.spyOn(ConfiguredDetail.prototype, "pushModal").mockReturnValue();
  await open({ watermark: 1 });
  expect(tabs()).toEqual(["概况", "净值", "其他"]);
  for (const name of ["概况", "净值", "其他"]) await press(name);
  const module = { ...ref, productName: product.name, advisorShareConfig: 1, showWatermark: true };
  // Three names are pressed but only two screens open, since "other" is not a module code with its
  // own screen. `moduleTypeId` is the model's `modelId`, 10 plus its ordinal here, so 概况 gives 11.
  // `watermark: 1` arrives as true.
  expect(opened.mock.calls).toEqual([
    [screenName.SERVICE_DETAIL_BASICINFORMATION, { ...module, moduleTypeId: 11 }],
    [screenName.SERVICE_DETAIL_VALUE, { ...module, moduleTypeId: 13 }],
  ]);
});

// A total of 0 blocks reservations, while a missing one doesn't. Sending needs
// `advisorShareConfig` to be exactly 1, so both 0 and undefined remove that button.
it.each<[known: Partial<ConfiguredProductDetail>, mayBeSent: boolean, mayBeReserved: boolean]>([
  [{}, true, true],
  [{ reserveTotalPeople: 3 }, true, true],
  [{ totalReservedAmount: 0 }, true, false],
  [{ reserveTotalPeople: 0, advisorShareConfig: 0 }, false, false],
  [{ canReservationStatus: false, advisorShareConfig: undefined }, false, false],
])("offers the actions that are possible with %j", async (known, mayBeSent, mayBeReserved) => {
  await open(known);
  // The send button is left out when not allowed, but the reservation button stays and is only
  // disabled.
  expect(dom.queryByRole("button", { name: "发给客户" }) !== null).toBe(mayBeSent);
  expect(dom.getByRole<HTMLButtonElement>("button", { name: "帮客户预约" }).disabled).toBe(!mayBeReserved);
});

// A refusal carries a `code`, and it ends like a negative answer: a message, then the screen
// closes. Replies without a code are covered by the retry test below.
it.each<[what: string, words: string, prepare: () => void]>([
  ["a hidden product", "内容不可见", () => visible.mockResolvedValue({ success: true, data: false })],
  ["a refused visibility check", "内容不可见", () => visible.mockResolvedValue({ success: false, code: 1, msg: "服务繁忙" })],
  ["a withdrawn product", "产品已失效", () => together.mockResolvedValue({ success: true, data: { ...product, releaseStatus: 2 } })],
  ["a refused product request", "产品已失效", () => together.mockResolvedValue({ success: false, code: 1 })],
])("shows a message for %s, and closes only once", async (_what, words, prepare) => {
  // The clock has to be faked before rendering, or the closing delay would run on the real one.
  vi.useFakeTimers();
  const back = vi.spyOn(ConfiguredDetail.prototype, "back").mockReturnValue();
  prepare();
  const { unmount } = await renderAsync(<ConfiguredDetail product={ref} />);
  dom.getByText(words);
  expect(dom.queryByRole("button", { name: "帮客户预约" })).toBeNull();
  // Far beyond the 500 ms delay, so a second call of `back` would show up as well.
  act(() => void vi.advanceTimersByTime(2000));
  expect(back).toHaveBeenCalledOnce();
  unmount();

  // This copy is unmounted before its replies can be handled. The count must stay at one, because
  // a late `back` would close whatever screen is shown by then.
  await act(async () => render(<ConfiguredDetail product={ref} />).unmount());
  vi.advanceTimersByTime(2000);
  expect(back).toHaveBeenCalledOnce();
});

it("reloads the amounts after a save, and keeps them if that fails", async () => {
  const load = vi.fn<typeof api.getServiceModule>();
  mockCall("getServiceModule", load);
  // The content holds the value under "sold", and the field list mocked below gives that name its
  // label. The test calls this again to change what the next reload returns.
  const raised = (sold: string) => load.mockResolvedValue({ success: true, data: { moduleContent: [{ sold }], moduleObjNo: "NP" } });
  vi.spyOn(api, "getServiceDetailModuleObj").mockResolvedValue({ success: true, data: [{ name: "sold", label: "已募集金额" }] });
  raised("100万元");
  await open();
  await dom.findByText("100万元");
  raised("300万元");
  // Invalidating by call name stands in for a save made elsewhere. Both the figures and the
  // visibility check are requested again.
  const reload = () => act(async () => invalidate("getServiceModule", "getProductVisibleStatus"));
  await reload();
  dom.getByText("300万元");
  // Now both calls fail, and the page has to keep 300万元 without showing the error text.
  load.mockResolvedValue({ success: false, code: 1, msg: "服务繁忙" });
  visible.mockResolvedValue({ success: false, code: 1 });
  await reload();
  dom.getByText("300万元");
  expect(dom.queryByText("服务繁忙")).toBeNull();
});

it("stays open after a lost reply, and loads the product again", async () => {
  // It has no `code`, unlike the refusals above, so the screen offers a retry instead of closing.
  const unanswered = { success: false, msg: "TIMEOUT" };
  const back = vi.spyOn(ConfiguredDetail.prototype, "back").mockReturnValue();
  visible.mockResolvedValueOnce(unanswered);
  // The first attempt fails at the visibility check, the second at the product request, and the
  // third succeeds. That is why the test presses retry twice.
  together.mockResolvedValueOnce(unanswered).mockResolvedValue({ success: true, data: product });
  await renderAsync(<ConfiguredDetail product={ref} />);
  const retry = () => press(dom.getByText("点击重试"));
  await retry();
  await retry();
  dom.getByRole("button", { name: "帮客户预约" });
  expect(back).not.toHaveBeenCalled();
});

/**
 * The card and the link must leave the same record, so both tests compare with this one.
 */
const sent = {
  id: "share 1",
  type: "SHARE_CHAT",
  title: product.name,
  "respondent.entityId": ref.no,
  "respondent.realm": "PRODUCT",
  "field.name": "realmVersion",
  "field.value": "PRODUCT_V1",
};

/**
 * The first press opens the share sheet, and the second picks the WeChat friend in it.
 */
async function send() {
  await press("发给客户");
  await press("微信好友");
}

it("sends a mini-program card, and reports a success only after it was sent", async () => {
  const card = vi.spyOn(ShareUtil, "shareMin").mockReturnValue();
  await open();
  await send();
  // `shareMin` takes the page path third, the title fourth and the result callback seventh.
  const [, , page, title, , , done] = card.mock.calls[0]!;
  expect(title).toBe(product.name);
  const [path, query] = page.split("?");
  expect(path).toBe("/pages/newService/detail/detail");
  // Parsing the query decodes it, so "share 1" is compared with its space whatever the encoding
  // was. Spreading into pairs also checks the order and finds extra parameters.
  expect([...new URLSearchParams(query)]).toEqual([
    ["templateId", "611"],
    ["productNo", "NP1"],
    ["faOutId", "fa101"],
    ["parentId", "share 1"],
    ["enterSource", "1"],
    ["shareRegisterSource", "1"],
    ["shareRegisterSourceId", "NP1"],
    ["shareRegisterSourceTitle", "启航混合策略"],
  ]);
  // The share is already recorded before the callback has run, so the record doesn't depend on the
  // outcome. Only the toast does.
  expect(record.mock.calls).toEqual([[sent]]);
  act(() => done!(0, "分享已取消"));
  expect(dom.queryByText("分享成功")).toBeNull();
  act(() => done!(200, ""));
  dom.getByText("分享成功");
});

it("sends and records nothing once the adviser has gone on to another screen", async () => {
  const card = vi.spyOn(ShareUtil, "shareMin").mockReturnValue();
  let answer = () => {};
  // The reply is held back until `answer` is called, which leaves time to go to another screen
  // while sending is under way.
  vi.mocked(api.weChatIsHaveSp).mockReturnValue(new Promise((resolve) => (answer = () => resolve({ success: true, data: true }))));
  let isInFront = true;
  together.mockResolvedValue({ success: true, data: product });
  // The navigator reads the variable at each call, so changing it below takes effect without
  // rendering again.
  await renderAsync(<ConfiguredDetail product={ref} navigator={fakeNavigator({ isInFront: () => isInFront })} />);
  await send();
  // This must come before the answer: the sending code continues only then, and has to find the
  // screen no longer in front.
  isInFront = false;
  await act(async () => answer());
  expect(card).not.toHaveBeenCalled();
  expect(record).not.toHaveBeenCalled();
});

it.each([
  ["where the enterprise has no mini-program", false],
  ["in the Plexa edition", true],
])("sends a link %s", async (_where, isPlexa) => {
  env.isPlexa = isPlexa;
  // In the Plexa edition the enterprise does have a mini-program here, which shows that the
  // edition alone leads to a link. In the other case, the missing mini-program does.
  vi.mocked(api.weChatIsHaveSp).mockResolvedValue({ success: true, data: isPlexa });
  vi.spyOn(api, "getEnterpriseInfo").mockResolvedValue({ success: true, data: { logo: "https://pictures.example/logo.png" } });
  const link = vi.spyOn(ShareUtil, "share").mockReturnValue();
  await open();
  await send();
  // `env` is shared by all tests. Resetting it before the assertions means that a failing one
  // can't leave the edition set for later tests.
  env.isPlexa = false;
  const [text, , url, title] = link.mock.calls[0]!;
  expect([text, title]).toEqual(["林晓峰为您推荐了一款产品，点击查看！", product.name]);
  // The link first opens WeChat's sign-in, which then opens the page in `url`.
  const fields = new URL(new URL(url!).searchParams.get("url")!).searchParams;
  expect(["value", "templateId", "faId", "parentId", "shareRegisterSourceFaId"].map((name) => fields.get(name))).toEqual([
    "NP1",
    "611",
    "fa101",
    "share 1",
    "11",
  ]);
  expect(record.mock.calls).toEqual([[sent]]);
});
