/*
 * Renders the modules through `DetailModuleSwitch`, with the server call, the clipboard and the
 * screen replaced by mocks. Each test sets a reply, opens a module by its code and then checks the
 * DOM or the calls that the mocks received. This way the switch, the loading and the module's own
 * view are tested together.
 */
import { fireEvent, screen as dom } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { enumType } from "@/common/enumType";
import { screenName } from "@/common/screenName";
import { clipboard } from "@/native/clipboard";
import { api } from "@/net/api";
import type { ProductSectionContent } from "@/net/records/ProductSection";
import { renderAsync, press, spaceOutTaps } from "@tests/support/screens";
import { DetailModuleSwitch } from "./DetailModuleSwitch";

const load = vi.fn<typeof api.getServiceModule>();
const copy = vi.fn<typeof clipboard.setString>();
/**
 * Stands in for the screen with just the four methods that modules may call, so a test can compare
 * the exact calls.
 */
const screen = {
  pushModal: vi.fn<() => void>(),
  showModal: vi.fn<() => void>(),
  showToast: vi.fn<() => void>(),
  showErrorToast: vi.fn<() => void>(),
};
const product = { no: "NP50001", templateId: 611, productName: "启航混合策略", advisorShareConfig: 1, showWatermark: true };

beforeEach(() => {
  // The mocks are shared by all tests, so calls left from an earlier one would break the
  // comparisons of whole call lists.
  vi.clearAllMocks();
  spaceOutTaps();
  vi.spyOn(api, "getServiceModule").mockImplementation(load);
  vi.spyOn(clipboard, "setString").mockImplementation(copy.mockResolvedValue(true));
});

/**
 * Each argument becomes one entry of `moduleContent`.
 */
const replyWith = (...moduleContent: ProductSectionContent[]) => load.mockResolvedValue({ success: true, data: { moduleContent } });
const open = (code: string) => renderAsync(<DetailModuleSwitch {...product} moduleTypeId={7} code={code} screen={screen} />);
const buttons = () => dom.queryAllByRole("button").map(({ textContent }) => textContent);

it("folds a group of more than five attachments, and leaves out an empty one", async () => {
  const { pdf } = enumType.fileType;
  const files = (count: number, name: string) =>
    Array.from({ length: count }, (_, index) => ({ fileType: pdf, name: `${name}${index}`, url: "/a" }));
  replyWith({ typeName: "合同", attachments: files(5, "合同") }, { typeName: "报告", attachments: files(6, "报告") }, { typeName: "其他" });
  await open("attach");
  expect(dom.getAllByRole("heading").map(({ textContent }) => textContent)).toEqual(["合同", "报告"]);
  // The first group has exactly five files and hence no button of its own. Its five rows are
  // skipped, which leaves the second group: five of six files and the button to unfold it.
  expect(buttons().slice(5)).toEqual(["报告0", "报告1", "报告2", "报告3", "报告4", "查看更多"]);
  await press("查看更多");
  expect(buttons().slice(-2)).toEqual(["报告5", "收起"]);
});

it("opens each file in its viewer, and offers to share only documents that may be shared", async () => {
  const { pdf, txt, video, img } = enumType.fileType;
  const file = (fileType: number) => ({
    fileType,
    name: `原名${fileType}`,
    fileName: `文件${fileType}`,
    url: `/${fileType}`,
    snapFile: "/cover",
  });
  // The first group has an `advisorShareConfig` and its files may be shared; the second has none,
  // so the same PDF opens with `showShare` false. The empty third group must add no row.
  replyWith({ fileList: [file(pdf), file(txt)], advisorShareConfig: 2 }, { fileList: [file(pdf), file(video), file(img)] }, {});
  await open("train");
  for (const button of dom.getAllByRole("button")) fireEvent.click(button);
  // The PDF is titled by its `fileName`, the text file by its `name`.
  expect(screen.pushModal.mock.calls).toEqual([
    [screenName.COMPONENTS_PDF, { title: "文件2", uri: "/2", showShare: true, showWatermark: true }],
    [screenName.COMPONENTS_PDF, { title: "原名1", uri: "/1", showShare: true }],
    [screenName.COMPONENTS_PDF, { title: "文件2", uri: "/2", showShare: false, showWatermark: true }],
    [screenName.STUDIO_APPOINT_ATTACHMENT_AV, { url: "/3", mediaType: "VIDEO", avatar: "/cover" }],
  ]);
  // The picture is the one file here that opens as a modal.
  expect(screen.showModal.mock.calls).toEqual([[screenName.GALLERY, { index: 0, images: ["/0"] }]]);
});

it("opens a poster on its own screen, and copies the marketing text", async () => {
  replyWith({ marketingPoster: ["/poster/1", "/poster/2"], productMarketingCopy: "本周开放预约" });
  await open("receive");
  await press("海报2");
  // The poster's screen gets the address together with the product's data, but neither the
  // module's type nor its code.
  expect(screen.showModal.mock.calls).toEqual([[screenName.SERVICE_V2_POSTER, { uri: "/poster/2", ...product }]]);
  await press("复制");
  expect(copy.mock.calls).toEqual([["本周开放预约"]]);
  expect(screen.showToast.mock.calls).toEqual([["复制成功"]]);
});

it("shows only the text if there are no posters", async () => {
  replyWith({ marketingPoster: null, productMarketingCopy: "本周开放预约" });
  await open("receive");
  // The copy button stands inside the heading, so its label is part of the heading's text.
  expect(dom.getAllByRole("heading").map(({ textContent }) => textContent)).toEqual(["营销文案复制"]);
});

it("copies all five lines of an account", async () => {
  replyWith({ accountName: "募集专户", bankName: "海岸银行", accountNo: "6222" });
  await open("raise");
  await press("复制募集账号信息");
  // The product's name comes first, and the two values missing from the reply are written as
  // dashes.
  const lines = ["启航混合策略", "募集账户名称: 募集专户", "开户行: 海岸银行", "银行账号: 6222", "联行号: -", "打款备注: -"];
  expect(copy.mock.calls).toEqual([[lines.join("\n")]]);
});

it("loads the net values page by page", async () => {
  const pageOf = (month: number) =>
    Array.from({ length: 20 }, (_, day) => ({ netValueDate: `2026-${month}-${day + 1}`, accumulatedNet: "1.0900" }));
  // Page 1 gives dates in month 12 and page 2 in month 11, so no date appears twice.
  load.mockImplementation(async ({ start = 1 }) => ({ success: true, data: { moduleContent: pageOf(13 - start) } }));
  await open("value");
  await press("点击加载更多");
  // Two pages of 20 rows: the second is added to the first and doesn't replace it.
  expect(dom.getAllByText("1.0900")).toHaveLength(40);
  const query = { no: "NP50001", templateId: 611, moduleTypeId: 7, pageSize: 20 };
  expect(load.mock.calls).toEqual([[{ ...query, start: 1 }], [{ ...query, start: 2 }]]);
});

// A module without a message here shows the failure in its place, but no toast. `value` is absent
// because it loads through a list of its own instead of `ModuleContent`.
it.each([
  ["basic", "获取基本信息失败"],
  ["raise", "获取募集账号失败"],
  ["train", "获取培训内容失败"],
  ["attach", "获取附件内容失败"],
  ["receive", undefined],
  ["detail", undefined],
])("offers to load the module %s again after a failure, and shows when it is empty", async (code, message) => {
  load.mockResolvedValue({ success: false });
  await open(code);
  // The reply has no message, so the toast must show the module's own fallback text.
  expect(screen.showErrorToast.mock.calls).toEqual(message ? [[message]] : []);
  expect(dom.queryByText("暂无数据")).toBeNull();
  // The server may also send null for a missing list.
  load.mockResolvedValue({ success: true, data: { moduleContent: null as never } });
  // The retry gets the second reply, which succeeds without content and must lead to the empty
  // view.
  await press(dom.getByText("点击重试"));
  dom.getByText("暂无数据");
});
