import type { BannerRecord } from "@/net/calls/configuration";

/** Returns the banner's name for screen readers. Banners with typed links have none, so they get a general one. */
export const bannerName = ({ objName }: BannerRecord) => objName || "推荐内容";
