import type { FeedBanner } from "@/net/records/FeedItem";
import { BannerSlider } from "@/uiKit";
import styles from "./MomentsBanners.module.css";

interface Props {
  /** Nothing before they have come: their place is kept until then. */
  banners?: readonly FeedBanner[];
  onPress: (banner: FeedBanner) => void;
}

const HEIGHT = 70;
const INTERVAL = 5000;

/** What the enterprise advertises above the moments. */
export function MomentsBanners({ banners, onPress }: Props) {
  if (!banners) return <div className={styles.place} />;
  if (banners.length === 0) return null;
  const slides = banners.map((banner) => ({ banner, uri: banner.picture }));
  return (
    <div className={styles.strip}>
      <BannerSlider banners={slides} height={HEIGHT} interval={INTERVAL} onPress={({ banner }) => onPress(banner)} />
    </div>
  );
}
