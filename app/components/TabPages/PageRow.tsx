import { type CSSProperties, type ReactElement, type ReactNode, type Ref, useDeferredValue, useState } from "react";
import styles from "./PageRow.module.css";

interface Props {
  ref: Ref<HTMLDivElement>;
  pages: ReactElement[];
  activeTab: number;
  /** How many pages on each side of the open one are drawn ahead; all where it is missing. */
  ahead?: number;
  /** No swiping. */
  locked?: boolean;
  className?: string;
  style?: CSSProperties;
  pageStyle?: CSSProperties;
  onScroll: () => void;
}

/** Pages side by side, one at a time in view. */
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
  // The tab answers the finger first.
  const isWanted = useDeferredValue(isNear);
  const [isDrawn, setDrawn] = useState(isWanted);
  // What has been drawn once keeps its rows and its place.
  if (isWanted && !isDrawn) setDrawn(true);
  return (
    <div className={styles.page} style={style} role="tabpanel" inert={!isOpen}>
      {isDrawn && children}
    </div>
  );
}
