import { Swiper, type SwiperProps, type SwiperRef } from "antd-mobile";
import { type Ref, type RefCallback, useCallback, useState } from "react";

/** The library's `Swiper`, whose `autoplay` pauses while it is scrolled away or another screen covers it. */
export function PausingSwiper({ autoplay, ...props }: SwiperProps & { ref?: Ref<SwiperRef> }) {
  const [isInView, setIsInView] = useState(true);
  const observe: RefCallback<HTMLElement> = useCallback((element: HTMLElement) => {
    const observer = new IntersectionObserver((entries) => setIsInView(entries.at(-1)!.isIntersecting));
    observer.observe(element);
    return () => observer.disconnect();
  }, []);
  return (
    <div ref={observe}>
      <Swiper autoplay={isInView && autoplay} {...props} />
    </div>
  );
}
