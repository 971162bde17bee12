import type { PDFDocumentProxy } from "pdfjs-dist/legacy/build/pdf.mjs";
import { useEffect, useRef, useState } from "react";
import { drawPage } from "./drawPage";
import styles from "./PdfPages.module.css";

interface Props {
  document: PDFDocumentProxy;
  /** From 1. */
  number: number;
}

/** A4, until the page itself is known. */
const USUAL_RATIO = 210 / 297;

/** Is drawn while it is in sight or close to it: a phone has no memory for the pictures of a hundred pages. */
export function PdfPage({ document, number }: Props) {
  const sheet = useRef<HTMLElement>(null);
  const [isNear, setIsNear] = useState(false);
  const [ratio, setRatio] = useState(USUAL_RATIO);

  useEffect(() => {
    const observer = new IntersectionObserver(([entry]) => setIsNear(entry?.isIntersecting ?? false), { rootMargin: "100% 0px" });
    observer.observe(sheet.current!);
    return () => observer.disconnect();
  }, []);

  useEffect(
    () => (isNear ? drawPage({ document, number, sheet: sheet.current!, onRatio: setRatio }) : undefined),
    [document, number, isNear],
  );

  return <figure ref={sheet} className={styles.page} style={{ aspectRatio: ratio }} aria-label={`第 ${number} 页`} />;
}
