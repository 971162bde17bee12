import { cleanup, fireEvent, screen as dom } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { api, screenName } from "@/common";
import type { ProductTailField } from "@/net/records/Product";
import { renderAsync, press } from "@tests/support/screens";
import { ProductItem } from "./ProductItem";

const open = (item: ProductTailField) => renderAsync(<ProductItem item={item} productId={1} productName="稳盈一号" />);

it("lists the accounts without a request", async () => {
  const text = vi.spyOn(api, "getTailLinkDes");
  const account = (accountName: string) => ({ accountName, bankName: "云桥银行", accountNo: "1219" });
  await open({ key: "8", name: "募集账号", value: [account("专户一"), account("专户二")] });
  expect(dom.getAllByRole("article").map(({ textContent }) => textContent)).toEqual([
    expect.stringMatching(/^募集账户名称专户一.*打款备注-/),
    expect.stringMatching(/^募集账户名称专户二/),
  ]);
  expect(text).not.toHaveBeenCalled();
  cleanup();
  await open({ key: "8", name: "募集账号" });
  expect(dom.queryByRole("article")).toBeNull();
});

it("offers to share only PDF documents, and only if the enterprise allows it", async () => {
  const opened = vi.spyOn(ProductItem.prototype, "pushModal").mockReturnValue();
  const file = (fileName: string, fileType: number, advisorShareConfig?: number) => ({
    fileName,
    fileType,
    fileUrl: "/a",
    advisorShareConfig,
  });
  const attachList = [file("说明书", 2, 1), file("合同", 2), file("备注", 1, 1)];
  const attach = vi.spyOn(api, "getProductAttach").mockResolvedValue({ success: true, data: { attachList } });
  await open({ key: "6", name: "项目附件", value: "77" });
  expect(attach.mock.calls[0]![0]).toMatchObject({ productId: 1, type: "77" });
  for (const { fileName } of attachList) fireEvent.click(dom.getByText(fileName));
  expect(opened.mock.calls.map(([screen, params]) => [screen, params])).toMatchObject([
    [screenName.COMPONENTS_PDF, { title: "说明书", showShare: true, showWatermark: true }],
    [screenName.COMPONENTS_PDF, { title: "合同", showShare: false, showWatermark: true }],
    [screenName.COMPONENTS_PDF, { title: "备注", showShare: false }],
  ]);
});

it("shows that a section without a text is empty", async () => {
  vi.spyOn(api, "getTailLinkDes").mockResolvedValue({ success: true });
  await open({ key: "9", name: "其他约定" });
  dom.getByText("暂无数据");
  expect(dom.queryByText("点击重试")).toBeNull();
});

it("offers to load the text again after a failure", async () => {
  const text = vi.spyOn(api, "getTailLinkDes").mockResolvedValue({ success: false, msg: "服务繁忙" });
  await open({ key: "9", name: "其他约定" });
  text.mockResolvedValue({ success: true, data: "<p>约定</p>" });
  await press(dom.getByText("点击重试"));
  dom.getByTitle("网页内容");
  expect(text.mock.calls).toEqual([[{ productId: 1, type: "9" }], [{ productId: 1, type: "9" }]]);
});
