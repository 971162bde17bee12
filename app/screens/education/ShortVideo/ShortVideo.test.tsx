import { act, cleanup, screen as dom } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { api, env, screenName } from "@/common";
import { buildConfig } from "@/common/buildConfig";
import { ShareUtil } from "@/native/sharing/ShareUtil";
import { invalidate } from "@/net/liveData";
import type { ShortVideo as VideoRecord } from "@/net/records/ShortVideo";
import { Screen } from "@/uiKit";
import { adviser, renderAsync, mockCall, press, signIn } from "@tests/support/screens";
import { ShortVideo } from "./ShortVideo";

const site = "https://site.example";
const user = { ...adviser, name1: "k" };
const video: VideoRecord = { id: 7, title: "黄金又涨了", verticalPicUrl: `${site}/cover.png` };
const withFund = { ...video, productId: 20001, productName: "稳盈一号", name: "稳盈一号", productVisible: true, firstProperty: 1 };

const posted = vi.fn<(text: string) => void>();
let screens: ReturnType<typeof spyOnScreens>;
const spyOnScreens = () => ({
  push: vi.spyOn(Screen.prototype, "pushModal").mockReturnValue(),
  show: vi.spyOn(Screen.prototype, "showModal").mockReturnValue(),
});

beforeEach(async () => {
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] });
  // Hides the errors about frames, which don't load in these tests.
  vi.spyOn(process.stderr, "write").mockReturnValue(true);
  posted.mockReset();
  screens = spyOnScreens();
  env.kro = { ...env.kro, baseService: site, insH5: site };
  await signIn(user);
});

/** Opens a video. Returns a function that posts a message from the video's page to the app, as after a tap on the page. */
async function open(...records: (VideoRecord | undefined)[]) {
  const ask = vi.fn<typeof api.getShortVideoDetail>();
  mockCall("getShortVideoDetail", ask);
  for (const data of records) ask.mockResolvedValueOnce({ success: data !== undefined, data });
  await renderAsync(<ShortVideo source={{ uri: `${site}/advisor/advShotVideoDetail` }} id={7} />);
  const frame = dom.getByTitle<HTMLIFrameElement>("网页内容");
  const source = { postMessage: posted };
  Object.defineProperty(frame, "contentWindow", { value: source });
  return async (type: string, data?: object) => {
    frame.focus();
    const message = Object.assign(new Event("message"), { data: JSON.stringify({ type, data }), origin: site, source });
    await act(async () => void window.dispatchEvent(message));
  };
}

it("shows the product only if it is marked as visible, and updates it after a change", async () => {
  await open({ ...withFund, productVisible: false }, withFund);
  expect(dom.queryByText("稳盈一号")).toBeNull();
  await press("添加产品");
  const picking = { type: 7, realm: 7, ids: [20001], maxSelectCount: 1 };
  expect(screens.show.mock.lastCall).toEqual([screenName.LEADS_ADD_ALL_PRODUCT, picking]);
  await act(async () => invalidate("getShortVideoDetail"));
  await press("稳盈一号");
  expect(screens.push.mock.lastCall).toMatchObject([screenName.SERVICE_DETAIL, { title: "稳盈一号", product: { id: 20001 } }]);
});

it("opens screens for the page with safe parameters only, and sends the adviser's data to no other site", async () => {
  const sendPageMessage = await open(undefined);
  const forged = { source: { uri: "javascript:alert(1)" }, context: {}, navigator: {} };
  await sendPageMessage("openWebPage", { url: "javascript:alert(1)" });
  await sendPageMessage("openWebPage", { url: `${site}/a`, title: "延伸阅读", ...forged });
  await sendPageMessage("openWebPage", { url: `${site}/v`, id: 8, isShortVideo: true, ...forged });
  await sendPageMessage("showPdf", { fileUrl: `${site}/a.pdf`, fileName: "说明书" });
  const insurance = { firstProperty: 3, productId: 4, name: "颐享", actionType: "ACTION_TYPE_ONLINE_PAY" };
  for (const host of [site, "https://other.example"])
    await sendPageMessage("goToProductDetail", { ...insurance, productDetailUrl: `${host}/pay?reference=` });
  await sendPageMessage("goToProductDetail", { firstProperty: 4, productNo: "NP50001", templateId: 611 });
  await sendPageMessage("goToProductDetail", { name: "没有编号" });
  expect(screens.push.mock.calls).toMatchObject([
    [screenName.H5SCREEN, { source: { uri: `${site}/a` }, title: "延伸阅读" }],
    [screenName.SHORT_VIDEO_DETAIL, { source: { uri: `${site}/v` }, id: 8 }],
    [screenName.COMPONENTS_PDF, { title: "说明书", uri: `${site}/a.pdf`, showWatermark: true }],
    [screenName.SERVICE_ONLINEINS, { uri: `${site}/pay?reference=${encodeURIComponent("11|101|4|林晓峰")}` }],
    [screenName.SERVICE_ONLINEINS, { uri: `${site}/product?isrn=1&id=4&entId=11&tokens=t&appkey=k` }],
    [screenName.SERVICE_V2_DETAIL, { product: { no: "NP50001", templateId: 611 } }],
  ]);
});

it("shares the video with its cover, a frame of the video or the enterprise's picture, and notifies the page when the sheet closes", async () => {
  const share = vi.spyOn(ShareUtil, "share").mockReturnValue();
  const record = vi.spyOn(api, "momentForward").mockResolvedValue({ success: true });
  vi.spyOn(api, "getParentId").mockResolvedValue({ success: true, param: "s1" });
  const link = vi.spyOn(api, "getMarketingH5Url").mockResolvedValue("a link");
  const film = { sVideos: [{ fullUrl: `${site}/film.mp4` }] };
  buildConfig.pictures.shortVideoDefaultShareImageUrl = `${site}/default.png`;
  for (const shared of [video, { ...video, ...film, verticalPicUrl: "" }, { id: 7, title: "黄金又涨了" }]) {
    await open(shared);
    await press("转发客户");
    await press("朋友圈");
    await act(async () => vi.advanceTimersByTime(500));
    cleanup();
  }
  const pictures = share.mock.calls.map(([, picture]) => picture);
  expect(pictures).toEqual([
    expect.stringContaining("cover.png"),
    `${site}/film.mp4?x-oss-process=video/snapshot,t_1000,f_jpg,m_fast`,
    expect.stringContaining("default.png"),
  ]);
  expect(link).toHaveBeenLastCalledWith("/share/shotVideo", {
    id: 7,
    entId: 11,
    faId: "fa101",
    realFaId: 101,
    parentId: "s1",
    shareRegisterSource: 11,
    shareRegisterSourceFaId: 101,
  });
  expect(record).toHaveBeenLastCalledWith({
    id: "s1",
    type: "SHARE_MOMENTS",
    title: "黄金又涨了",
    "respondent.realm": "TEACH",
    "respondent.entityId": 7,
  });
  expect(posted.mock.calls.filter(([text]) => text.includes("onShareCancel"))).toHaveLength(3);
});

it("shares nothing without the video's record, even if the page requests it", async () => {
  const begin = vi.spyOn(api, "getParentId");
  const sendPageMessage = await open(undefined);
  await sendPageMessage("getShare");
  await press("微信好友");
  expect(begin).not.toHaveBeenCalled();
});
