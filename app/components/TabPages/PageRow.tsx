import { type CSSProperties, type ReactElement, type ReactNode, type Ref, use, useDeferredValue, useState } from "react";
import { LoadedPictures } from "../Image/useIsNear";
import styles from "./PageRow.module.css";

interface Props {
  ref: Ref<HTMLDivElement>;
  pages: ReactElement[];
  activeTab: number;
  /** The number of pages that are rendered ahead on each side of the open one. By default all. */
  ahead?: number;
  /** Disables swiping. */
  locked?: boolean;
  className?: string;
  style?: CSSProperties;
  pageStyle?: CSSProperties;
  onScroll: () => void;
}

/** A row of pages that scrolls horizontally and shows one at a time. */
export function PageRow({ ref, pages, activeTab, ahead = Infinity, locked, className = "", style, pageStyle, onScroll }: Props) {
  return (
    <div ref={ref} className={`${styles.row} ${locked ? styles.locked : ""} ${className}`} style={style} onScroll={onScroll}>
      {pages.map((page, index) => (
        <Page key={page.key} isOpen={index === activeTab} isNear={Math.abs(index - activeTab) <= ahead} style={pageStyle}>
          {page}
        </Page>
      ))}
    </div>
  );
}

interface PageProps {
  isOpen: boolean;
  isNear: boolean;
  style?: CSSProperties;
  children: ReactNode;
}

function Page({ isOpen, isNear, style, children }: PageProps) {
  // Deferred, so that the tab reacts to the press first.
  const shouldRender = useDeferredValue(isNear);
  const [isDrawn, setDrawn] = useState(shouldRender);
  const loadedPictures = use(LoadedPictures);
  // A page that has been rendered stays, with its rows and its scroll position.
  if (shouldRender && !isDrawn) setDrawn(true);
  return (
    <div className={styles.page} style={style} role="tabpanel" inert={!isOpen}>
      <LoadedPictures value={isOpen ? loadedPictures : "visible"}>{isDrawn && children}</LoadedPictures>
    </div>
  );
}
