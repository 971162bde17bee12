import type { PDFDocumentProxy } from "pdfjs-dist/legacy/build/pdf.mjs";
import { useEffect, useEffectEvent, useState, useRef } from "react";
import { LoadingView } from "@/components/LoadingView/LoadingView";
import { drawPage } from "./drawPage";
import type { OpenPdf } from "./openPdf";
import styles from "./PdfPages.module.css";

interface Props {
  uri: string;
  onFail: () => void;
}

/** Shows the pages of a document one below the other, as wide as the parent. */
export function PdfPages({ uri, onFail }: Props) {
  const [document, setDocument] = useState<PDFDocumentProxy>();
  const [hasFailed, setHasFailed] = useState(false);
  const fail = useEffectEvent(() => {
    setHasFailed(true);
    onFail();
  });

  useEffect(() => {
    const closing = new AbortController();
    let opened: OpenPdf | undefined;
    const open = async () => {
      const { openPdf } = await import("./openPdf");
      opened = await openPdf(uri, closing.signal);
      if (closing.signal.aborted) opened.close();
      else setDocument(opened.document);
    };
    open().catch(() => closing.signal.aborted || fail());
    return () => {
      closing.abort();
      opened?.close();
    };
  }, [uri]);

  if (hasFailed) return null;
  if (!document) return <LoadingView isVisible />;
  return (
    <div className={styles.pages}>
      {Array.from({ length: document.numPages }, (_, index) => (
        <PdfPage key={index} document={document} number={index + 1} />
      ))}
    </div>
  );
}

interface PdfPageProps {
  document: PDFDocumentProxy;
  /** The page's number, from 1. */
  number: number;
}

/** The proportions of A4, which are used until the page has loaded. */
const USUAL_RATIO = 210 / 297;

/** Draws the page only while it is in view or just outside it. A phone doesn't have enough memory for the pictures of a hundred pages. */
function PdfPage({ document, number }: PdfPageProps) {
  const sheet = useRef<HTMLElement>(null);
  const [isNear, setIsNear] = useState(false);
  const [ratio, setRatio] = useState(USUAL_RATIO);

  useEffect(() => {
    const page = sheet.current!;
    // Without `root`, the margin would have no effect, because the pages scroll in an area of their own.
    const options = { root: page.parentElement, rootMargin: "50% 0px" };
    const observer = new IntersectionObserver(([entry]) => setIsNear(entry?.isIntersecting ?? false), options);
    observer.observe(page);
    return () => observer.disconnect();
  }, []);

  useEffect(
    () => (isNear ? drawPage({ document, number, sheet: sheet.current!, onRatio: setRatio }) : undefined),
    [document, number, isNear],
  );

  return <figure ref={sheet} className={styles.page} style={{ aspectRatio: ratio }} aria-label={`第 ${number} 页`} />;
}
