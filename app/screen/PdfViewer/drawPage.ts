import type { PDFDocumentProxy, RenderTask } from "pdfjs-dist/legacy/build/pdf.mjs";

interface DrawOptions {
  document: PDFDocumentProxy;
  /** The page's number, from 1. */
  number: number;
  /** The element that the picture is added to. The picture gets the same width. */
  sheet: HTMLElement;
  onRatio: (ratio: number) => void;
}

/** Draws more pixels than the screen shows, so that letters stay sharp when the adviser zooms in. */
const SHARPNESS = 1.5;
/** On a larger canvas Safari draws nothing, and other browsers run out of memory. Only very long pages reach this limit. */
const MAX_PIXELS = 4096 * 4096;

/** Draws a page. Returns a function that removes it. */
export function drawPage({ document: pdf, number, sheet, onRatio }: DrawOptions): () => void {
  const canvas = document.createElement("canvas");
  let task: RenderTask | undefined;
  let isOver = false;

  const draw = async () => {
    const page = await pdf.getPage(number);
    if (isOver) return;
    const { width, height } = page.getViewport({ scale: 1 });
    onRatio(width / height);
    const scale = (sheet.clientWidth / width) * devicePixelRatio * SHARPNESS;
    const viewport = page.getViewport({ scale: Math.min(scale, Math.sqrt(MAX_PIXELS / (width * height))) });
    canvas.width = Math.floor(viewport.width);
    canvas.height = Math.floor(viewport.height);
    task = page.render({ canvas, viewport });
    await task.promise;
    if (!isOver) sheet.replaceChildren(canvas);
  };
  sheet.ariaBusy = "true";
  // Ignores errors: a page that can't be drawn stays white. Cancelling `task` also causes an error.
  void draw()
    .catch(() => {})
    .then(() => isOver || (sheet.ariaBusy = "false"));

  return () => {
    isOver = true;
    sheet.ariaBusy = "false";
    task?.cancel();
    canvas.remove();
    // Safari keeps a canvas's memory until it has no size.
    canvas.width = 0;
  };
}
