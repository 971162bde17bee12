import type { BannerRecord } from "@/net/calls/configuration";

/** For whoever can't see the picture. A typed link has no name. */
export const bannerName = ({ objName }: BannerRecord) => objName || "推荐内容";
