import type { Ref } from "react";
import type { ParallaxListHandle } from "@/components/ParallaxList/ParallaxList";
import type { ParallaxPageProps } from "@/components/ParallaxScrollTabView/ParallaxPage";
import type { Visitor } from "@/net/records/Visitor";
import { ParallaxList } from "@/uiKit";

interface Props extends Omit<ParallaxPageProps, "ref"> {
  customer: Visitor;
  /** Told to `refresh()` when there is a new talk. */
  ref?: Ref<ParallaxListHandle>;
}

/** The adviser's talks with the visitor. */
export function VisitorFollowUps({ ref, headerHeight }: Props) {
  return <ParallaxList ref={ref} headerHeight={headerHeight} passData={[]} />;
}
