// @vitest-environment node
import "pdfjs-dist/legacy/build/pdf.worker.mjs";
import { expect, it, vi } from "vitest";
import { openPdf } from "./openPdf";

/**
 * The global that the imported worker module sets. Its handler can serve any message port, not
 * just a real worker's.
 */
interface PdfReader {
  pdfjsWorker: { WorkerMessageHandler: { initializeFromPort(port: MessagePort): void } };
}

/** Replaces the worker, and reads files in the test's own thread. */
function ReaderHere() {
  // `new Worker(...)` returns the object returned here, so `openPdf` talks to `port1` while the
  // reader answers on `port2`. A port whose listeners are added with `addEventListener` delivers
  // nothing until it is started.
  const { port1, port2 } = new MessageChannel();
  (globalThis as unknown as PdfReader).pdfjsWorker.WorkerMessageHandler.initializeFromPort(port2);
  port1.start();
  return Object.assign(port1, { terminate: () => port1.close() });
}

/** A file with a single page, whose page tree claims to have more. */
const fileClaiming = (pages: number) => `%PDF-1.4
1 0 obj <</Type/Catalog/Pages 2 0 R>> endobj
2 0 obj <</Type/Pages/Count ${pages}/Kids[3 0 R 4 0 R]>> endobj
3 0 obj <</Type/Pages/Count ${pages - 1}/Parent 2 0 R/Kids[4 0 R]>> endobj
4 0 obj <</Type/Page/Parent 2 0 R/MediaBox[0 0 200 200]>> endobj
trailer <</Root 1 0 R>>`;

it("opens a long file, and refuses a small file that claims millions of pages", async () => {
  vi.stubGlobal("Worker", ReaderHere);
  // For 1000, the root claims 1000 pages: 999 in the inner node and the one real page. Each
  // request gets a new `Response`, because a body can be read only once.
  const open = (pages: number) => {
    vi.stubGlobal("fetch", async () => new Response(fileClaiming(pages)));
    return openPdf("https://site.example/a.pdf", new AbortController().signal);
  };
  const book = await open(1000);
  expect(book.document.numPages).toBe(1000);
  book.close();
  // The number in the message proves that the page limit refused the file, and not a parsing
  // error.
  await expect(open(30_000_000)).rejects.toThrow("30000000");
});
