import type { PDFDocumentProxy } from "pdfjs-dist/legacy/build/pdf.mjs";
import { useEffect, useEffectEvent, useState } from "react";
import { LoadingView } from "@/components/LoadingView/LoadingView";
import type { OpenPdf } from "./openPdf";
import { PdfPage } from "./PdfPage";
import styles from "./PdfPages.module.css";

interface Props {
  uri: string;
  onFail: () => void;
}

/** A document's pages one below the other, as wide as the place. */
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
