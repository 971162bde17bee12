/*
 * Checks what the PDF screen shares, or says in a toast, for different server replies. `share`
 * renders the screen, calls its WeChat handler directly and sums up the requests, links and
 * toasts, which each row compares as a whole. The page view is replaced by an empty one, so no
 * file is loaded.
 */
import { render } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { ShareUtil } from "@/native/sharing/ShareUtil";
import { api } from "@/net/api";
import { PdfViewer, type PdfViewerParams } from "./PdfViewer";

vi.mock("./PdfPages", () => ({ PdfPages: () => null }));

const uri = "https://site.example/a.pdf";

async function share(params: Partial<PdfViewerParams>, reply: Awaited<ReturnType<typeof api.pdfWaterMark>>) {
  const request = vi.spyOn(api, "pdfWaterMark").mockResolvedValue(reply);
  const sent = vi.spyOn(ShareUtil, "share").mockReturnValue();
  let viewer: PdfViewer | null = null;
  // React passes null to the ref on unmounting; `??=` keeps the first instance.
  render(<PdfViewer ref={(screen) => void (viewer ??= screen)} uri={uri} title="条款" {...params} />);
  const toast = vi.spyOn(viewer!, "showToast").mockReturnValue();
  await viewer!.onShareWechat("微信好友");
  return {
    requests: request.mock.calls.length,
    links: sent.mock.calls.map(([, , link, title]) => [link, title]),
    toasts: toast.mock.calls.flat(),
  };
}

// A reply can succeed and still have no entry for `uri`. It has no `msg` either, so the toast
// falls back to the fixed text.
it.each([
  [
    "a watermarked copy",
    {},
    { success: true, data: { [uri]: `${uri}?mark` } },
    { requests: 1, links: [[`${uri}?mark`, "条款"]], toasts: [] },
  ],
  [
    "the link in `shareData`, without the adviser's token",
    { shareData: { url: "https://x.example/p?tokens=t&id=7", title: "产品" } },
    { success: false },
    { requests: 0, links: [["https://x.example/p?id=7", "产品"]], toasts: [] },
  ],
  [
    "nothing when there is no copy, and says why",
    {},
    { success: false, msg: "文件过大" },
    { requests: 1, links: [], toasts: ["文件过大"] },
  ],
  ["nothing when the copy has no address", {}, { success: true, data: {} }, { requests: 1, links: [], toasts: ["分享失败，请稍后再试"] }],
])("shares %s", async (_, params, reply, expected) => {
  expect(await share(params, reply)).toEqual(expected);
});
