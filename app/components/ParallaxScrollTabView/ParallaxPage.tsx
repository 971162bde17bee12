import { type ReactElement, type Ref, useImperativeHandle, useMemo, useRef } from "react";
import type { TabPageProps } from "../TabPages/TabPage";

/** The methods of a page that the tab view calls. All are optional. */
export interface PageHandle {
  handleLoadMore?(): void;
  isEmpty?(): boolean;
  scrollEmptyView?(distance: number): void;
}

export interface ParallaxPageProps extends TabPageProps {
  ref?: Ref<PageHandle | null>;
  headerHeight?: number;
}

interface Props {
  page: ReactElement<ParallaxPageProps>;
  headerHeight: number;
  /** Receives the page's handle. Only set for the open page. */
  openPage?: Ref<PageHandle | null>;
}

/** Passes the head's height to the page, and the page's handle to its owner and to the tab view. */
export function ParallaxPage({ page, headerHeight, openPage }: Props) {
  const handle = useRef<PageHandle>(null);
  useImperativeHandle<PageHandle | null, PageHandle | null>(page.props.ref, () => handle.current);
  useImperativeHandle<PageHandle | null, PageHandle | null>(openPage, () => handle.current);
  return useMemo(() => {
    const { type: Content, props } = page;
    return <Content {...props} headerHeight={headerHeight} ref={handle} />;
  }, [page, headerHeight]);
}
