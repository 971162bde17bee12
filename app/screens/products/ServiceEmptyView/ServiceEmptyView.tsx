import { screenPictures } from "@/common/images/screenPictures";
import { EmptyView } from "@/components/EmptyView/EmptyView";

/** Stands where a service has nothing to show. */
export const ServiceEmptyView = ({ title }: { title?: string }) => (
  <EmptyView source={screenPictures.product.empty} title={title} style={{ minHeight: 180, background: "#fff" }} />
);
