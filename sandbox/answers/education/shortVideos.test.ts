// @vitest-environment node
import { expect, it } from "vitest";
import { sharedVideoPage } from "../../pages/sharedVideoPage";
import { requestBy } from "../../platform/requestBy";
import { example, firstId } from "../../seed/examples";
import { shortVideos } from "./shortVideos";

const request = requestBy();

it.each([
  [1, "20001", { productId: 20001, newTemplate: 1 }],
  [2, "30001", { productId: 30001 }],
  [3, "40002", { productId: 40002, actionType: "ACTION_TYPE_ONLINE_PAY", productDetailUrl: expect.stringContaining("/40002?") }],
  [4, "NP50001", { productNo: "NP50001", templateId: 611 }],
])("returns the fields that open a product of family %i below a video", (firstProperty, productNo, known) => {
  shortVideos.courseAddProduct!({ entCourseId: 260002, firstProperty, productNo }, request);
  const video = shortVideos.getShortVideoDetail!({ id: 260002 }, request);
  expect(video).toMatchObject({ productVisible: true, firstProperty, name: expect.any(String), ...known });
});

it("shows the product that an adviser adds to a video only to her customers", () => {
  const colleague = requestBy(example.colleague.id, request.platform);
  const add = (productNo: string, by: typeof request) =>
    shortVideos.courseAddProduct!({ entCourseId: firstId.shortVideo, firstProperty: 1, productNo }, by);
  const pageOf = ({ adviser, state }: typeof request) =>
    sharedVideoPage(new URLSearchParams({ id: String(firstId.shortVideo), faId: adviser.outId }), state);
  const { investmentProduct, layoutProduct } = example;
  void add(String(investmentProduct.id), request);
  expect(pageOf(colleague)).not.toContain("相关产品");
  void add(layoutProduct.no, colleague);
  for (const [by, name] of [
    [request, investmentProduct.name],
    [colleague, layoutProduct.name],
  ] as const) {
    expect(shortVideos.getShortVideoDetail!({ id: firstId.shortVideo }, by)).toMatchObject({ productName: name });
    expect(pageOf(by)).toContain(name);
  }
});
