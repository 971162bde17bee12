/*
 * Tests `MarketingPageCard` and `CardStore` together, from the mocked API calls to the text on the
 * screen and the record on the phone. Before each test an adviser signs in, the company's reply is
 * ready at once, and the adviser's own reply stays open until the test calls `answer`. A test can
 * therefore look at the card before the reply, or sign out, change data or load again first. Tests
 * that need several replies replace the mock of `getMyInfo`.
 */
import { act, cleanup, fireEvent, screen as dom } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { api, enumType, global, userStorage } from "@/common";
import { retryAll } from "@/common/retryAll";
import type { User } from "@/common/User";
import { clipboard } from "@/native/clipboard";
import { deviceEvents } from "@/native/deviceEvents";
import { linking } from "@/native/linking";
import type { MyInfo } from "@/net/calls/adviser";
import { invalidate } from "@/net/liveData";
import { store } from "@/store";
import { globalActions } from "@/store/globalActions";
import { adviser, renderAsync, mockCall, press, signIn } from "@tests/support/screens";
import { cardInfoOf } from "./cardInfo";
import { CardStore } from "./CardStore";
import { MarketingPageCard } from "./MarketingPageCard";

const { Business, Simple, Minimalism } = enumType.MarketingPageCardStyle;
const { UPDATE_CARD_SUCCESS_NOTIFICATION, CHANGE_CARD_STYLE_NOTIFICATION } = global;

const phoneCopy = { ...adviser, token: "t1", positionDesc: "财富顾问" };
/**
 * Differs from `phoneCopy` in its title, so the text on the card tells which of the two records is
 * shown.
 */
const serverCopy = { ...phoneCopy, positionDesc: "资深财富顾问", style: Simple } as MyInfo;
const company = { name: "天维财富", phone: "", address: "世纪大道 88 号", pictureUrl: "", introduce: "" };

const onFailure = vi.fn<() => void>();
/**
 * Settles the promise that `getMyInfo` returns, and lets React finish its updates before the test
 * goes on. `beforeEach` assigns it anew for each test.
 */
let answer: (reply: Awaited<ReturnType<typeof api.getMyInfo>>) => Promise<void>;

const open = (props: Parameters<typeof MarketingPageCard>[0] = {}) =>
  renderAsync(<MarketingPageCard showMore={false} onFailure={onFailure} {...props} />);
/**
 * Removes the placeholders that `cardInfoOf` puts in for lines that are still loading. The
 * ordinary spaces in the mobile number stay.
 */
const text = () => document.body.textContent.replaceAll("\u00a0", "");

beforeEach(async () => {
  onFailure.mockReset();
  await signIn(phoneCopy);
  // Although this reply comes at once, the card doesn't show it yet: `CardStore` applies nothing
  // until both requests have ended.
  vi.spyOn(api, "getCompanyDetail").mockResolvedValue({ success: true, data: company });
  vi.spyOn(api, "getMyInfo").mockReturnValue(
    new Promise((resolve) => {
      answer = (reply) => act(async () => resolve(reply));
    }),
  );
});

it("first shows the phone's copy, then the server's reply, which it stores", async () => {
  await open();
  expect(text()).toBe("林晓峰财富顾问138 0013 8000");
  await answer({ success: true, data: serverCopy });
  // The address comes from the company's reply, the title from the adviser's.
  expect(text()).toBe("林晓峰资深财富顾问138 0013 8000世纪大道 88 号");
  expect(await userStorage.getUser()).toEqual({ ...serverCopy, companyData: company });
  expect(onFailure).not.toHaveBeenCalled();
});

it("shows the portrait as soon as it can be loaded", async () => {
  await signIn({ ...phoneCopy, pictureUrl: "/portrait.png" });
  await open();
  const picture = () => document.querySelector("img")!;
  fireEvent.error(picture());
  // After the error another picture stands in, until `retryAll` makes the card try the portrait
  // again.
  expect(picture().getAttribute("src")).not.toBe("/portrait.png");
  act(retryAll);
  expect(picture().getAttribute("src")).toBe("/portrait.png");
});

it("doesn't store data that the server hasn't confirmed", async () => {
  await open();
  await answer({ success: false, msg: "服务繁忙" });
  // The company's address appears although the adviser's request failed, because `CardStore`
  // applies the company's record to the card even without the adviser's.
  expect(text()).toBe("林晓峰财富顾问138 0013 8000世纪大道 88 号");
  // The phone's copy lacks the company, since `CardStore` dispatches `reset` only if it has a
  // record of the adviser.
  expect(await userStorage.getUser()).toEqual(phoneCopy);
  expect(onFailure).toHaveBeenCalledOnce();
});

it.each<[string, Awaited<ReturnType<typeof api.getMyInfo>>]>([
  ["an expired token", { success: false, msg: "未登录" }],
  ["a late reply", { success: true, data: serverCopy }],
])("doesn't change the data of the next adviser after %s", async (_case, reply) => {
  // First nobody signs in after the logout, then another adviser with a different `id`.
  for (const next of [null, { ...phoneCopy, id: 102, token: "t2", name: "周明远" }]) {
    await signIn(phoneCopy);
    await open();
    await store.dispatch(globalActions.userActions.logoutSuccess());
    if (next) await signIn(next);
    // The request was made for the first adviser. `CardStore` passes that adviser's `id` along
    // with the record, so that it isn't stored for the next one.
    await answer(reply);
    expect(await userStorage.getUser()).toEqual(next);
    cleanup();
  }
});

it("updates after a change in the card's editor or its style picker", async () => {
  await open();
  await answer({ success: true, data: serverCopy });
  // The event alone updates the card: `CardStore` merges `newUser` into what it knows, without
  // another request.
  await act(async () => deviceEvents.emit(UPDATE_CARD_SUCCESS_NOTIFICATION, { newUser: { ...serverCopy, name: "林小峰" } }));
  expect(text()).toBe("林小峰资深财富顾问138 0013 8000世纪大道 88 号");
  await act(async () => deviceEvents.emit(CHANGE_CARD_STYLE_NOTIFICATION, { cardStyle: Minimalism }));
  // The minimalist style has no lines for the company, so the address disappears.
  expect(text()).toBe("林小峰资深财富顾问138 0013 8000");
});

it("keeps a change that was saved before an older reply arrived", async () => {
  // Collects one resolver per request, in the order of the requests, so that the test can answer
  // them in reverse.
  const answers: ((style: number) => void)[] = [];
  mockCall(
    "getMyInfo",
    () => new Promise((resolve) => answers.push((style) => resolve({ success: true, data: { ...serverCopy, style } }))),
  );
  await open();
  // Makes the card ask again while its first request is still open, which adds `answers[1]`.
  await act(async () => invalidate("getMyInfo"));
  await act(async () => answers[1]!(Minimalism));
  // The older request is answered last, and its `Simple` must not replace the `Minimalism` stored
  // before.
  await act(async () => answers[0]!(Simple));
  expect((await userStorage.getUser())?.style).toBe(Minimalism);
});

it("keeps the newest reply, even if an older one arrives later", async () => {
  const cardStore = new CardStore();
  await open({ cardStore });
  // Only later calls get this reply. The card's first request still waits for `answer`.
  vi.mocked(api.getMyInfo).mockResolvedValue({ success: true, data: { ...serverCopy, name: "林小峰" } });
  await act(() => cardStore.load());
  await answer({ success: true, data: serverCopy });
  dom.getByText("林小峰");
  expect((await userStorage.getUser())?.name).toBe("林小峰");
});

it("shows the logo of the parent company even if the company has no name", async () => {
  await signIn({ ...phoneCopy, ispLogo: "/parent.png", companyData: company });
  await open();
  expect(document.querySelector("img[src='/parent.png']")).not.toBeNull();
});

it("draws the given style, and the first one if it is unknown", async () => {
  const looks: string[] = [];
  // 5 stands for a style without a renderer, so its markup must equal that of `Business`.
  for (const cardStyle of [Business, 5, Minimalism]) {
    await open({ cardStyle });
    looks.push(document.body.innerHTML);
    // Removes the card, so that `innerHTML` holds a single card in the next pass.
    cleanup();
  }
  expect(looks[1]).toBe(looks[0]);
  expect(looks[2]).not.toBe(looks[0]);
});

// `independent` counts as set if it is 1 or true, and its fixed title then wins over
// `positionDesc`. An address of the adviser's own wins over the company's.
it.each<[Partial<User>, ReturnType<typeof cardInfoOf>]>([
  [{ independent: 1, positionDesc: "经理" }, { title: "咨询顾问" }],
  [{ independent: true }, { title: "咨询顾问" }],
  [{ independent: 0, positionDesc: "经理" }, { title: "经理" }],
  [{ cardEnterpirseAddress: "", companyData: company }, { address: company.address }],
  [{ cardEnterpirseAddress: "外滩 1 号", companyData: company }, { address: "外滩 1 号" }],
])("converts %j to %j", (user, info) => {
  expect(cardInfoOf(user)).toMatchObject(info);
});

it("unfolds the adviser's details, which can be dialled and copied", async () => {
  vi.spyOn(api, "getActivityWechatList").mockResolvedValue({ success: true, param: { content: [{}, {}], totalElements: 37 } });
  const dial = vi.spyOn(linking, "open").mockReturnValue(undefined as never);
  // The first copy succeeds and the second fails, so that both messages of `toast` appear.
  const copy = vi.spyOn(clipboard, "setString").mockResolvedValueOnce(true).mockResolvedValueOnce(false);
  const toast = vi.fn<(text: string) => void>();
  // The introduction consists of spaces only, so `filledRows` leaves its row out.
  await signIn({ ...phoneCopy, weChatID: "old", introduction: "  " });
  await open({ showMore: true, toast });
  // No number follows 靠谱 yet: without `companyData`, the number of likes is unknown.
  expect(text()).toMatch(/靠谱编辑名片/);
  // The WeChat id has been deleted on another phone.
  await answer({ success: true, data: { ...serverCopy, weChatID: "", email: "lin@tianwei.example" } });
  // Now `companyData` is there but no `thumbsCount`, so the likes show as 0. The 37 is
  // `totalElements`, not the two visitors in `content`.
  expect(text()).toMatch(/37人浏览过TA的名片靠谱0编辑名片分享名片展开更多$/);
  fireEvent.click(dom.getByText("展开更多"));
  expect(text()).toMatch(/收起手机号码138 0013 8000拨打邮箱lin@tianwei.example复制公司地址世纪大道 88 号复制$/);
  expect((await userStorage.getUser())?.weChatID).toBe("");

  fireEvent.click(dom.getByText("拨打"));
  // Pressed one after the other, because the order of the copies and messages is checked below.
  for (const button of dom.getAllByText("复制")) await press(button);
  expect(dial).toHaveBeenCalledExactlyOnceWith("tel:13800138000");
  expect(copy.mock.calls).toEqual([["lin@tianwei.example"], [company.address]]);
  expect(toast.mock.calls).toEqual([["复制成功"], ["复制失败"]]);
});

it("loads only once for all cards of a screen, and again on request", async () => {
  const cardStore = new CardStore(onFailure);
  await renderAsync(
    <>
      <MarketingPageCard cardStore={cardStore} showMore={false} />
      <MarketingPageCard cardStore={cardStore} showMore={false} />
    </>,
  );
  await answer({ success: true, data: serverCopy });
  expect(api.getMyInfo).toHaveBeenCalledOnce();
  vi.mocked(api.getMyInfo).mockResolvedValue({ success: true, data: { ...serverCopy, name: "林小峰" } });
  // `load` asks again although a record is there, and both cards follow the shared store.
  await act(() => cardStore.load());
  expect(dom.getAllByText("林小峰")).toHaveLength(2);
});
