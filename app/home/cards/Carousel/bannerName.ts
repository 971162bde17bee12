import type { BannerRecord } from "@/net/calls/configuration";

/** Returns the name for screen readers. Typed links have none. */
export const bannerName = ({ objName }: BannerRecord) => objName || "推荐内容";
