import type { ReactNode, Ref } from "react";
import { LoadedPictures } from "../Image/useIsNear";
import styles from "./PictureCopy.module.css";

interface Props {
  /** Receives the element to make the picture from. */
  ref: Ref<HTMLDivElement>;
  children: ReactNode;
}

/**
 * Keeps the "…" of texts that are cut after several lines. Pictures are drawn from the computed styles, in which
 * browsers replace the `display` that these texts need.
 */
const cutTexts = `@scope { [data-lines]:not([data-lines="1"]) { display: -webkit-box !important; } }`;

/** Renders the content of a picture outside the visible screen, hidden from screen readers. */
export function PictureCopy({ ref, children }: Props) {
  return (
    <div className={styles.beside} aria-hidden="true" inert>
      {/* The picture is made from this inner element. The outer one is positioned outside the screen, so its picture would be empty. */}
      <div ref={ref}>
        <LoadedPictures value="all">{children}</LoadedPictures>
        <style>{cutTexts}</style>
      </div>
    </div>
  );
}
