/*
 * Checks how a disclosure is loaded and how its attachments are sorted into pictures and
 * documents. The API calls are replaced with fixed answers, the screen is rendered, and the
 * recorded calls are compared as whole lists, so an extra call fails a test just as a missing one
 * does.
 */
import { fireEvent, screen as dom } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { screenName } from "@/common";
import { api } from "@/net/api";
import { renderAsync } from "@tests/support/screens";
import { DisclosureDetail } from "./DisclosureDetail";
import { isPicture } from "./isPicture";

// Upper case doesn't matter and only the last dot counts, so "a.b.jpeg" is a picture. A bare "png"
// has no dot and therefore no ending.
it.each([
  ["https://oss/a.PNG", true],
  ["https://oss/a.b.jpeg", true],
  ["https://oss/a.png?x=1", false],
  ["https://oss/a.docx", false],
  ["png", false],
])("detects a picture by the end of its address: %s", (url, expected) => {
  expect(isPicture(url)).toBe(expected);
});

// The text "4" must select the same service as the number 4, and the id goes out as `no` there,
// but as `id` for 1.
it.each([
  [4, "getNewPrdDisclosureDetail", { no: 7 }],
  ["4" as never, "getNewPrdDisclosureDetail", { no: 7 }],
  [1, "getPrdDisclosureDetail", { id: 7 }],
] as const)("loads a disclosure with `firstProperty` %s from its own service", async (firstProperty, name, query) => {
  const load = vi
    .spyOn(api, name)
    .mockResolvedValue({ success: true, data: { introduction: "分红公告", createTime: "2026-03-08 10:00:00" } });
  await renderAsync(<DisclosureDetail disclosureId={7} firstProperty={firstProperty} />);
  expect(load.mock.calls).toEqual([[query]]);
  // The seconds of `createTime` are cut off.
  dom.getByText("2026-03-08 10:00");
  // The answer has no `attachments`, so even the heading of that section must be absent.
  expect(dom.queryByText("相关附件")).toBeNull();
});

it("opens pictures and documents in their viewers", async () => {
  const attachments = ["a.png", "b.pdf"].map((attachmentName) => ({ attachmentName, url: `https://oss/${attachmentName}` }));
  vi.spyOn(api, "getPrdDisclosureDetail").mockResolvedValue({ success: true, data: { introduction: "年度报告", attachments } });
  // Both methods share one mock, so its calls also show the order in which the viewers were
  // opened.
  const open = vi.fn<(...args: unknown[]) => void>();
  vi.spyOn(DisclosureDetail.prototype, "showModal").mockImplementation(open);
  vi.spyOn(DisclosureDetail.prototype, "pushModal").mockImplementation(open);
  await renderAsync(<DisclosureDetail disclosureId={7} />);
  for (const { attachmentName: name } of attachments) fireEvent.click(dom.getByRole("button", { name }));
  expect(open.mock.calls).toEqual([
    [screenName.GALLERY, { index: 0, images: ["https://oss/a.png"] }],
    [screenName.COMPONENTS_PDF, { title: "b.pdf", uri: "https://oss/b.pdf", showWatermark: true }],
  ]);
});
