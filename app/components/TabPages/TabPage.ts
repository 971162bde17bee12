import { Children, isValidElement, type ReactElement, type ReactNode, useMemo } from "react";

export interface TabPageProps {
  /** Labels the tab. Read by whatever holds the pages. */
  tabLabel?: ReactNode;
}

/** A page that isn't a component with a `tabLabel` of its own. */
export const TabPage = ({ children }: TabPageProps & { children?: ReactNode }) => children;

/** The children as pages, each with a key. They stay the same until the owner draws anew, so that turning a page draws none. */
export const useTabPages = <Page extends TabPageProps>(children: ReactNode): ReactElement<Page>[] =>
  useMemo(() => Children.toArray(children).filter((child) => isValidElement<Page>(child)), [children]);
