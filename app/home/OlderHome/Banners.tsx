import { image } from "@/common";
import { bannerName } from "@/home/cards/Carousel/bannerName";
import { display } from "@/native/display";
import type { BannerRecord } from "@/net/calls/configuration";
import { Carousels } from "@/uiKit";
import styles from "./Banners.module.css";

interface Props {
  banners: readonly BannerRecord[];
  onPress: (banner: BannerRecord) => void;
}

/** Keeps its place while there are none. */
export function Banners({ banners, onPress }: Props) {
  const slides = banners.map((banner) => ({ banner, uri: banner.picUrl, title: bannerName(banner) }));
  if (slides.length === 0) return <img className={styles.place} src={image.discovery.bannerDefault} alt="" />;
  return (
    <div className={styles.place}>
      <Carousels
        data={slides}
        itemOnpress={({ banner }) => onPress(banner)}
        autoplay
        hideTitle
        disableScale
        inactiveSlideOpacity={1}
        sliderWidth={display.width}
        itemWidth={display.width - 28}
        entryContainerStyle={{ width: "100%", height: 181, padding: "14px 4px 0" }}
        innerEntryContainerStyle={{ height: 167, borderRadius: 6 }}
      />
    </div>
  );
}
