import { Children, isValidElement, type ReactElement, type ReactNode, useMemo } from "react";

export interface TabPageProps {
  /** The label of the page's tab. */
  tabLabel?: ReactNode;
}

/** Adds a `tabLabel` to content that has no such property. */
export const TabPage = ({ children }: TabPageProps & { children?: ReactNode }) => children;

/**
 * Returns the children as pages with keys. They stay the same until the owner renders again, so that switching pages renders
 * none of them.
 */
export const useTabPages = <Page extends TabPageProps>(children: ReactNode): ReactElement<Page>[] =>
  useMemo(() => Children.toArray(children).filter((child) => isValidElement<Page>(child)), [children]);
