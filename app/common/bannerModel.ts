import { bannerType } from "./enumType/banners";

type BannerLink = (typeof bannerType)[keyof typeof bannerType];

export interface BannerEntry {
  /** The picture's address. */
  uri: string;
  link: string;
  type?: BannerLink;
}

export const bannerModel = {
  /** The server sends the pictures and their links as two lists. */
  toModel({ pictureUrls, linkurls }: { pictureUrls?: string[] | null; linkurls?: string[] | null }): BannerEntry[] {
    return (pictureUrls ?? []).map((uri, index) => {
      const link = linkurls?.[index] ?? "";
      return { uri, link, type: Object.values(bannerType).find(({ value }) => link.includes(value)) };
    });
  },
};
