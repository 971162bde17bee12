import { Swiper, type SwiperRef } from "antd-mobile";
import { useRef } from "react";
import { BaseTouchable } from "@/components/baseControls";
import type { BannerRecord } from "@/net/calls/configuration";
import { Image } from "@/uiKit";
import { bannerName } from "./bannerName";
import styles from "./CarouselTemplate1.module.css";

interface Props {
  data: BannerRecord[];
  onItemPress?: (banner: BannerRecord) => void;
}

/** Banners that turn by themselves. Whoever shows them isn't drawn anew for that. */
export function CarouselTemplate1({ data, onItemPress }: Props) {
  const slider = useRef<SwiperRef>(null);
  const turns = data.length > 1;
  const dots = (total: number, current: number) => (
    <div className={styles.dots}>
      {Array.from({ length: total }, (_, index) => (
        <span key={index} aria-hidden data-current={index === current} onClick={() => slider.current?.swipeTo(index)} />
      ))}
    </div>
  );
  return (
    <Swiper ref={slider} className={styles.slider} loop autoplay={turns} allowTouchMove={turns} indicator={dots}>
      {data.map((banner, index) => (
        <Swiper.Item key={index}>
          <BaseTouchable
            className={styles.banner}
            aria-label={bannerName(banner)}
            activeOpacity={0.8}
            onPress={() => onItemPress?.(banner)}
          >
            <Image className={styles.picture} source={{ uri: banner.picUrl }} />
          </BaseTouchable>
        </Swiper.Item>
      ))}
    </Swiper>
  );
}
