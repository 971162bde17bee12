import type { ReactNode, Ref } from "react";
import styles from "./PictureCopy.module.css";

interface Props {
  /** Takes the view that becomes the picture. */
  ref: Ref<HTMLDivElement>;
  children: ReactNode;
}

/** A text that is cut after several lines loses its "…" in a picture: browsers don't tell by what `display` it came about. */
const cutTexts = `@scope { [data-lines]:not([data-lines="1"]) { display: -webkit-box !important; } }`;

/** Draws the whole of what is to become a picture, beside the screen, where nobody sees or hears it. */
export function PictureCopy({ ref, children }: Props) {
  return (
    <div className={styles.beside} aria-hidden="true" inert>
      {/* The outer element's place would show in the picture: it would come out empty. */}
      <div ref={ref}>
        {children}
        <style>{cutTexts}</style>
      </div>
    </div>
  );
}
