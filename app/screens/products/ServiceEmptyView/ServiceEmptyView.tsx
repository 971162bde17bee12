import { screenPictures } from "@/common/images/screenPictures";
import { EmptyView } from "@/components/EmptyView/EmptyView";

/** Shown in place of missing content of a service. */
export const ServiceEmptyView = ({ title }: { title?: string }) => (
  <EmptyView source={screenPictures.product.empty} title={title} style={{ minHeight: 180, background: "#fff" }} />
);
