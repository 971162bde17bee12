// @vitest-environment node
import { expect, it } from "vitest";
import { requestBy } from "../../platform/requestBy";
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
