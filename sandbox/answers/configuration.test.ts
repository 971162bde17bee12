// @vitest-environment node
import { expect, it } from "vitest";
import { enumType } from "@/common/enumType";
import type { HomeIndex } from "@/net/calls/configuration";
import { requestBy } from "../platform/requestBy";
import { configuration } from "./configuration";

const request = requestBy();

it("adds the adviser's mark to a document's address, which may have parameters", () => {
  // The address already has a parameter, with a space and Chinese characters, so both joining and
  // encoding are tested.
  const url = "http://localhost:2/media/product/ins40001.pdf?name=保险 条款";
  const marked = (configuration.pdfWaterMark!({ urls: [url] }, request) as Record<string, string>)[url]!;
  // Compares decoded parameters, so the test doesn't depend on how the address is encoded.
  expect(Object.fromEntries(new URL(marked).searchParams)).toEqual({
    name: "保险 条款",
    mark: `${request.adviser.name} ${request.adviser.mobile.slice(-4)}`,
  });
  // A bare file name isn't a complete address and is refused.
  expect(() => configuration.pdfWaterMark!({ urls: ["保险条款.pdf"] }, request)).toThrow("文件地址有误");
});

it("returns the figures that the older home page shows of products and topics", () => {
  const { productList = [], courseList = [] } = configuration.index!({}, request) as HomeIndex;
  expect(productList.filter(({ minAmount, currencyUnit }) => !minAmount || !currencyUnit)).toEqual([]);
  const topics = courseList.filter(({ type }) => type === enumType.collegeType.TOPIC_CONTENT);
  // Without this, the next check would also pass if the page had no topics.
  expect(topics.length).toBeGreaterThan(0);
  expect(topics.filter(({ topicNums }) => !topicNums)).toEqual([]);
});
