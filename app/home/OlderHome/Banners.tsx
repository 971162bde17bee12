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

/** The space above the slides, and on both sides of each slide. */
const [ABOVE, BESIDE] = [14, 4];

/** Shows a default picture of the same height while there are no banners. */
export function Banners({ banners, onPress }: Props) {
  const itemWidth = display.width - 28;
  // Banners have the proportions 5:2. Nothing may be cut off, because some banners have texts near their edges.
  const pictureHeight = ((itemWidth - 2 * BESIDE) * 2) / 5;
  const height = ABOVE + pictureHeight;
  const slides = banners.map((banner) => ({ banner, uri: banner.picUrl, title: bannerName(banner) }));
  if (slides.length === 0) return <img className={styles.place} style={{ height }} src={image.discovery.bannerDefault} alt="" />;
  return (
    <div className={styles.place} style={{ height }}>
      <Carousels
        data={slides}
        itemOnpress={({ banner }) => onPress(banner)}
        autoplay
        hideTitle
        disableScale
        inactiveSlideOpacity={1}
        sliderWidth={display.width}
        itemWidth={itemWidth}
        entryContainerStyle={{ width: "100%", height, padding: `${ABOVE}px ${BESIDE}px 0` }}
        innerEntryContainerStyle={{ height: pictureHeight, borderRadius: 6 }}
      />
    </div>
  );
}
