import type { ParallaxCardFactory } from "@/home/engine/CardFactory";

export const TrainCard: ParallaxCardFactory =
  () =>
  ({ children }) => <>{children}</>;
