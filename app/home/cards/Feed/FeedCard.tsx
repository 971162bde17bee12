import type { ParallaxCardFactory } from "@/home/engine/CardFactory";

export const FeedCard: ParallaxCardFactory =
  () =>
  ({ children }) => <>{children}</>;
