import type { BannerRecord } from "@/net/calls/configuration";

/** Returns the banner's name for screen readers. Banners with a manually entered link have no name, so they get a general one. */
export const bannerName = ({ objName }: BannerRecord) => objName || "推荐内容";
