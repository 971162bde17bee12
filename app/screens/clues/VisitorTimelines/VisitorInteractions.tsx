import type { ParallaxPageProps } from "@/components/ParallaxScrollTabView/ParallaxPage";
import type { Visitor } from "@/net/records/Visitor";
import { ParallaxList } from "@/uiKit";

/** What the visitor has opened and passed on. */
export function VisitorInteractions({ headerHeight }: { customer: Visitor } & Omit<ParallaxPageProps, "ref">) {
  return <ParallaxList headerHeight={headerHeight} passData={[]} />;
}
