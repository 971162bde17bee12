/*
 * Tests the insurance and affairs pages by playing the part of the web page inside them. `open`
 * renders a page, puts a fake window behind its frame and returns a function that sends messages
 * as that frame. The app's reactions are read from spies on `Screen.prototype`, and its answers to
 * the page from `posted`. A test that opens several pages calls `cleanup` in between, because the
 * frame is looked up by its title and only one may match.
 */
import { act, cleanup, fireEvent, screen as dom } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { api, env, global, screenName } from "@/common";
import type { Customer } from "@/net/records/Customer";
import { userStorage } from "@/storage/userStorage";
import { Screen } from "@/uiKit";
import { renderAsync, press, signIn } from "@tests/support/screens";
import { AffairsPage, type AffairsPageParams } from "../AffairsPage/AffairsPage";
import { InsurancePage, type InsurancePageParams } from "../InsurancePage/InsurancePage";

const site = "https://site.example";
/**
 * The spies sit on the prototype because a page is created during rendering, out of the test's
 * reach. The fake toast calls `onClosed` at once, so an action that waits for the toast to close
 * happens immediately.
 */
const spyOnScreens = () => ({
  push: vi.spyOn(Screen.prototype, "pushModal").mockReturnValue(),
  show: vi.spyOn(Screen.prototype, "showModal").mockReturnValue(),
  toast: vi.spyOn(Screen.prototype, "showToast").mockImplementation((_text, onClosed) => onClosed?.()),
  back: vi.spyOn(Screen.prototype, "back").mockReturnValue(),
  share: vi.spyOn(Screen.prototype, "showShare").mockResolvedValue({ success: true }),
});
let screens: ReturnType<typeof spyOnScreens>;
const posted = vi.fn<(message: object) => void>();

beforeEach(async () => {
  // Hides the errors that frames print in tests, where they can't load anything.
  vi.spyOn(process.stderr, "write").mockReturnValue(true);
  screens = spyOnScreens();
  env.kro = { ...env.kro, insH5: site, h5: `${site}/app/` };
  // The token and `name1` contain characters with a meaning in a query string, so a missing or
  // doubled encoding shows up in the expected addresses.
  await signIn({ token: "t&1", name: "林婉婷", name1: "a+b=" });
});

/** Opens the page. Returns a function that sends a message from it to the app, as after a tap on the page. */
async function open(page: React.ReactElement) {
  await renderAsync(page);
  const frame = dom.getByTitle<HTMLIFrameElement>("网页内容");
  const source = { postMessage: (text: string) => posted(JSON.parse(text)) };
  // `contentWindow` can't be assigned, so a property defined on the element itself covers it. The
  // same object is the `source` of the events, which makes them appear to come from this frame.
  Object.defineProperty(frame, "contentWindow", { value: source });
  // Taken from the parsed address of the frame, so a page of another site sends its messages with
  // its own origin.
  const { origin } = new URL(frame.src);
  return (message: object) => {
    frame.focus();
    return act(
      async () => void window.dispatchEvent(Object.assign(new Event("message"), { data: JSON.stringify(message), origin, source })),
    );
  };
}
const openInsurance = (params: Partial<InsurancePageParams> = {}) => open(<InsurancePage uri={`${site}/product?id=1`} {...params} />);
const openAffairs = (params: Partial<AffairsPageParams> = {}) =>
  open(<AffairsPage uri={`${site}/app/productDetailLM.html?value=30001`} {...params} />);

it("shows a page of another site, but ignores its messages", async () => {
  // In a URL, what stands before the `@` is user information, so the host here is the one after
  // it. Comparing only the beginning of the text would take this for the enterprise's site.
  const foreign = "https://site.example@other.example/product?id=1";
  for (const opening of [openInsurance, openAffairs]) {
    const sendMessage = await opening({ uri: foreign });
    // Ordinary objects inherit a `constructor`, so a plain lookup of handlers by name would find a
    // function even for this message.
    const names = ["selectCustomer", "getReservationList", "changeDocTitle", "insProductReleaseState", "lmPublishStatus", "constructor"];
    for (const name of names) await sendMessage({ name, data: { title: "冒充" } });
    cleanup();
  }
  expect(Object.values(screens).flatMap((spy): unknown[] => spy.mock.calls)).toEqual([]);
});

it("sends the chosen customer to the page, with the phone number only on insurance pages", async () => {
  const customer = { id: 1001, name: "王芳", gender: 1, mobile: "13800201001" } as Customer;
  for (const opening of [openInsurance, openAffairs]) {
    const sendMessage = await opening();
    await sendMessage({ name: "selectCustomer" });
    // The list of customers isn't rendered, because `showModal` is a spy. Calling the callback it
    // received stands for the adviser's choice.
    const [name, params] = screens.show.mock.lastCall as unknown as [string, { callBack: (picked: Customer) => void }];
    expect(name).toBe(screenName.INVESTOR_LIST);
    params.callBack(customer);
    cleanup();
  }
  const record = { id: 1001, name: "王芳", gender: "女" };
  expect(posted.mock.calls).toEqual([[{ ...record, phone: "13800201001" }], [record]]);
});

it("closes when the service is no longer offered", async () => {
  // The number in each row says how often the page must close. A missing release state closes an
  // insurance page; on an affairs page the text "3" closes it, but the number 3 doesn't.
  const states = [
    [openInsurance, { name: "insProductReleaseState", data: { releaseState: "ON_SALE" } }, 0],
    [openInsurance, { name: "insProductReleaseState" }, 1],
    [openAffairs, { name: "lmPublishStatus", data: { publishStatus: 3 } }, 0],
    [openAffairs, { name: "lmPublishStatus", data: { publishStatus: "3" } }, 1],
  ] as const;
  for (const [opening, message, times] of states) {
    // Only the closings are counted row by row. The toasts add up over the loop, which gives the
    // two texts expected at the end.
    screens.back.mockClear();
    await (
      await opening()
    )(message);
    expect(screens.back).toHaveBeenCalledTimes(times);
    cleanup();
  }
  expect(screens.toast.mock.calls.map(([text]) => text)).toEqual(["内容已失效！", "内容已失效！"]);
});

it("prefers the type of a message on insurance pages, and uses only its name on affairs pages", async () => {
  // Both names have a handler, so the title shows which one was used: an insurance page follows
  // `type` and changes it, an affairs page follows `name` and leaves it alone.
  const message = { type: "changeDocTitle", name: "login", data: { title: "新的标题" } };
  await (
    await openInsurance()
  )(message);
  dom.getByRole("heading", { name: "新的标题" });
  cleanup();
  await (
    await openAffairs()
  )(message);
  expect(dom.queryByRole("heading", { name: "新的标题" })).toBeNull();
});

it("goes back within the page if `routerType` allows it", async () => {
  // Two addresses are reported before the tap, so that there is an earlier one to go back to. With
  // `routerType` 0 the screen closes all the same; with 1 it stays open.
  const address = { type: "address", data: { url: `${site}/b` } };
  const first = { type: "address", data: { url: `${site}/a` } };
  for (const [routerType, closings] of [
    [0, 1],
    [1, 0],
  ]) {
    screens.back.mockClear();
    const sendMessage = await openInsurance({ routerType });
    await sendMessage(first);
    await sendMessage(address);
    // The fake window has no `location`; this one accepts a `replace` without loading anything.
    Object.assign(dom.getByTitle<HTMLIFrameElement>("网页内容").contentWindow!, { location: { replace: () => {} } });
    fireEvent.click(dom.getByRole("button", { name: "返回" }));
    expect(screens.back).toHaveBeenCalledTimes(closings!);
    cleanup();
  }
});

it("opens files and further products of the insurance site, with each value encoded once", async () => {
  const sendMessage = await openInsurance();
  // The first address gets encoded, the second already is and must not become "%25E4…", and the
  // `file:` address opens nothing. Four messages therefore lead to three screens.
  for (const fileUrl of [`${site}/保险 条款.pdf`, `${site}/%E4%BF%9D.pdf`, "file:///secret.pdf"])
    await sendMessage({ type: "showPdf", data: { fileUrl, fileName: "条款" } });
  await sendMessage({ type: "getNewWebview", data: { productId: 7, actionType: "ACTION_TYPE_ONLINE_PAY", id: 5 } });
  expect(screens.push.mock.calls.map(([, params]) => (params as { uri: string }).uri)).toEqual([
    `${site}/%E4%BF%9D%E9%99%A9%20%E6%9D%A1%E6%AC%BE.pdf`,
    `${site}/%E4%BF%9D.pdf`,
    `${site}/policy/product/7?version=3.2.7&id=5&tokens=t%261&faid=&name1=a%2Bb%3D`,
  ]);
});

it("opens further products without a sign-in, but asks to sign in for everything else", async () => {
  await userStorage.deleteUser();
  const sendMessage = await openInsurance();
  await sendMessage({ type: "getNewWebview", data: { productId: 7 } });
  const forAdvisers = ["getShare", "getMiniShare", "selectCustomer", "getReservationList"];
  // When signed in, `getReservationList` would also push a screen. The single push expected below
  // thus covers it too.
  for (const type of forAdvisers) await sendMessage({ type, data: { productId: 7, policyId: 8 } });
  expect(screens.push).toHaveBeenCalledExactlyOnceWith(screenName.SERVICE_ONLINEINS, {
    uri: `${site}/product/7?version=3.2.7&id=&tokens=&faid=&name1=`,
  });
  expect([screens.share, screens.show].flatMap(({ mock }): unknown[] => mock.calls)).toEqual([]);
  expect(screens.toast.mock.calls).toEqual(forAdvisers.map(() => ["请先登录"]));
});

it("compares the products that the adviser chooses, in the order of the list", async () => {
  const group = [2, 3, 4].map((productId) => ({ productId, productName: `产品${productId}` }));
  vi.spyOn(api, "comparisonAvailableProducts").mockResolvedValue({ statusCode: 0, data: { 年金: group } });
  await openInsurance({ shareType: 1, insurance: { productId: 1, productName: "产品1" } });
  await press("对比产品");
  // The second tap on 产品3 takes it out again. That leaves 4 and 2 in the order of the taps, but
  // the buttons and the address give them as 2 and 4.
  for (const name of ["产品4", "产品3", "产品2", "产品3"]) await press(name);
  expect(dom.getAllByRole("button", { pressed: true }).map(({ textContent }) => textContent)).toEqual(["产品2", "产品4"]);
  await press("查看对比");
  const uri = `${site}/product/1/compare?productIds=2%2C4&entId=11&tokens=t%261`;
  expect(screens.show).toHaveBeenCalledExactlyOnceWith(screenName.H5SCREEN, { title: "产品对比", source: { uri } });
});

it("shares each proposal as a link in both editions, and records it with its own id and title", async () => {
  const ids = ["s1", "s2"];
  vi.spyOn(api, "getParentId").mockImplementation(async () => ({ success: true, param: ids.shift() }));
  vi.spyOn(api, "getMarketingH5Url").mockImplementation(async (page, { value, planId }) => `${page} ${value} ${planId}`);
  const record = vi.spyOn(api, "momentForward").mockResolvedValue({});
  for (const version of [1, 3]) {
    global.appSystemVersion = version;
    await (
      await openInsurance()
    )({ name: "getShare", data: { productId: version, policyId: 8, productName: `计划${version}` } });
    cleanup();
  }
  expect(screens.share.mock.calls.map(([{ url, title }]) => [url, title])).toEqual([
    ["/share/insProposal 1 8", "计划1"],
    ["/share/insProposal 3 8", "计划3"],
  ]);
  // The callbacks run only after both proposals have been shared. If the record were read from
  // state common to the shares, both entries would carry "s2" and 计划3.
  for (const [, callback] of screens.share.mock.calls) callback?.(2);
  expect(record.mock.calls).toMatchObject([[{ id: "s1", title: "计划1" }], [{ id: "s2", title: "计划3" }]]);
});

it("loads the affairs product before a share if the screen was opened without it", async () => {
  global.appSystemVersion = 1;
  const record = { id: 30001, outId: "lm30001", name: "家族办公室" };
  const read = vi.spyOn(api, "getBusinessProductDetail").mockResolvedValue({ success: true, data: record });
  vi.spyOn(api, "getParentId").mockResolvedValue({ success: true, param: "s1" });
  vi.spyOn(api, "weChatIsHaveSp").mockResolvedValue({ success: true, data: true });
  await (
    await openAffairs()
  )({ name: "getShare", data: { title: "标题" } });
  // The id is a string because it comes from `value` in the page's address.
  expect(read).toHaveBeenCalledExactlyOnceWith({ id: "30001", entId: 11, userId: 101 });
  cleanup();
  await (
    await openAffairs({ product: record })
  )({ name: "getShare", data: { title: "标题", text: "说明" } });
  // Still one call in total: the second page was given its product. The shares below also show
  // that a missing `text` is replaced by the title.
  expect(read).toHaveBeenCalledOnce();
  expect(screens.share.mock.calls.map(([{ title, text }]) => [title, text])).toEqual([
    ["标题", "标题"],
    ["标题", "说明"],
  ]);
});
