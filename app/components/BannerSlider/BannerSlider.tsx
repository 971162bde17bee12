import { Swiper, type SwiperRef } from "antd-mobile";
import { type CSSProperties, useRef } from "react";
import { BaseTouchable } from "../baseControls/BaseTouchable";
import { Image } from "../Image/Image";
import { LoadedPictures } from "../Image/useIsNear";
import type { Slide } from "../SliderEntry/SliderEntry";
import { PausingSwiper } from "../Swiper/PausingSwiper";
import styles from "./BannerSlider.module.css";

interface Props<Banner extends Slide> {
  banners: readonly Banner[];
  /** Height in px on a screen that is 375 px wide. On other screens it grows or shrinks with the width. */
  height?: number;
  /** The time for which each banner shows, in milliseconds. */
  interval?: number;
  onPress?: (banner: Banner) => void;
}

/** Shows one banner at a time, and changes it automatically. */
export function BannerSlider<Banner extends Slide>({ banners, height = 110, interval, onPress }: Props<Banner>) {
  const slider = useRef<SwiperRef>(null);
  const turns = banners.length > 1;
  const drawDots = (total: number, current: number) => (
    <div className={styles.dots}>
      {Array.from({ length: total }, (_, index) => (
        <span key={index} aria-hidden data-current={index === current} onClick={() => slider.current?.swipeTo(index)} />
      ))}
    </div>
  );
  return (
    <PausingSwiper
      ref={slider}
      className={styles.slider}
      style={{ "--height": `calc(${height} * var(--unit))` } as CSSProperties}
      loop
      autoplay={turns}
      autoplayInterval={interval}
      allowTouchMove={turns}
      indicator={drawDots}
    >
      {banners.map((banner, index) => (
        <Swiper.Item key={index}>
          <BaseTouchable
            className={styles.banner}
            aria-label={banner.title || "推荐内容"}
            activeOpacity={0.8}
            onPress={() => onPress?.(banner)}
          >
            {/* The next banner must have loaded before it slides in. */}
            <LoadedPictures value="all">
              <Image className={styles.picture} source={{ uri: banner.uri }} />
            </LoadedPictures>
          </BaseTouchable>
        </Swiper.Item>
      ))}
    </PausingSwiper>
  );
}
