import { getDocument, PDFWorker, VerbosityLevel, type PDFDocumentProxy } from "pdfjs-dist/legacy/build/pdf.mjs";
import { asWebAddress } from "@/common/asWebAddress";
import { fetchWithIdleTimeout } from "@/native/files/fetchWithIdleTimeout";
import { pdfFiles } from "./pdfFiles";

export interface OpenPdf {
  document: PDFDocumentProxy;
  close(): void;
}

/** Files with more pages are refused. A tiny file can claim any number of pages, and each of them takes up memory. */
const MAX_PAGES = 5000;

/** Loads a PDF file, from the browser's cache if it is there. Rejects if the file can't be loaded, isn't a PDF or has too many pages. */
export async function openPdf(uri: string, signal: AbortSignal): Promise<OpenPdf> {
  const address = asWebAddress(uri);
  if (!address) throw new Error("The file has no http or https address.");
  const reply = await fetchWithIdleTimeout(address, { cache: "force-cache", signal });
  if (!reply.ok) throw new Error(`The server returned ${reply.status}.`);
  const data = await reply.arrayBuffer();
  const port = new Worker(new URL("./pdfWorker.ts", import.meta.url), { type: "module" });
  const worker = PDFWorker.create({ port, verbosity: VerbosityLevel.ERRORS });
  const task = getDocument({ data, worker, verbosity: VerbosityLevel.ERRORS, useWorkerFetch: false, isEvalSupported: false, ...pdfFiles });
  const close = () => void task.destroy().finally(() => port.terminate());
  try {
    const document = await task.promise;
    if (document.numPages > MAX_PAGES) throw new Error(`The file has ${document.numPages} pages.`);
    return { document, close };
  } catch (error) {
    close();
    throw error;
  }
}
