import { type ReactElement, type Ref, useImperativeHandle, useMemo, useRef } from "react";
import type { TabPageProps } from "../TabPages/TabPage";

/** What a page may offer. */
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
  /** Takes the page's handle while the page is open. */
  openPage?: Ref<PageHandle | null>;
}

/** Hands the page the height of the head, and its handle to both the page's owner and the tab view. */
export function ParallaxPage({ page, headerHeight, openPage }: Props) {
  const handle = useRef<PageHandle>(null);
  useImperativeHandle<PageHandle | null, PageHandle | null>(page.props.ref, () => handle.current);
  useImperativeHandle<PageHandle | null, PageHandle | null>(openPage, () => handle.current);
  return useMemo(() => {
    const { type: Content, props } = page;
    return <Content {...props} headerHeight={headerHeight} ref={handle} />;
  }, [page, headerHeight]);
}
