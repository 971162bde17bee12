/*
 * Checks the canvas size that `drawPage` picks for a sheet 390 pixels wide, with a fake page 595
 * units wide. At a pixel ratio of 1, the ordinary scale is 390 / 595 * 1.5 = 0.983, which gives
 * 585 by 827. For a height of 59,500 the pixel limit lowers it to 4096 / 5950 = 0.688, which gives
 * 409 by 40,960.
 */
import type { PDFDocumentProxy } from "pdfjs-dist/legacy/build/pdf.mjs";
import { expect, it, vi } from "vitest";
import { drawPage } from "./drawPage";

it.each([
  ["an ordinary page with more pixels than the screen shows", 842, [585, 827]],
  ["a very long page within the size that browsers can draw", 59_500, [409, 40_960]],
])("draws %s", async (_, height, size) => {
  const page = {
    getViewport: ({ scale }: { scale: number }) => ({ width: 595 * scale, height: height * scale }),
    render: () => ({ promise: Promise.resolve(), cancel() {} }),
  };
  // A detached element has no layout, so its width must be set by hand.
  const sheet = Object.defineProperty(document.createElement("figure"), "clientWidth", { value: 390 });
  drawPage({ document: { getPage: async () => page } as unknown as PDFDocumentProxy, number: 1, sheet, onRatio: () => {} });
  await vi.waitFor(() => expect(sheet.querySelector("canvas")).not.toBeNull());
  const { width, height: drawn } = sheet.querySelector("canvas")!;
  expect([width, drawn]).toEqual(size);
});
