import type { FeedBanner } from "@/net/records/FeedItem";
import { BannerSlider } from "@/uiKit";
import styles from "./MomentsBanners.module.css";

interface Props {
  /** Missing until they have loaded. Their place stays empty until then. */
  banners?: readonly FeedBanner[];
  onPress: (banner: FeedBanner) => void;
}

const HEIGHT = 70;
const INTERVAL = 5000;

/** The enterprise's advertisements above the posts. */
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
