/*
 * Shows slides in a looping swiper with the current one centred, and optionally dots and a title
 * below. The swiper reports its position through setIndex; the index, corrected for the length of
 * the list, then marks the current slide, the active dot and the title. Autoplay waits until a
 * delay after mounting has passed.
 */
import { Swiper } from "antd-mobile";
import { useState, type CSSProperties, type ReactNode, useEffect } from "react";
import { display } from "@/native/display";
import { SliderEntry, type Slide } from "../SliderEntry/SliderEntry";
import { sliderEntryStyles } from "../SliderEntry/sliderEntryStyles";
import { PausingSwiper } from "../Swiper/PausingSwiper";
import { PageDots } from "./PageDots";
import styles from "./Carousels.module.css";

interface CarouselsProps<Item extends Slide> {
  data?: readonly Item[];
  itemOnpress?: (item: Item) => void;
  autoplay?: boolean;
  /** Shows the neighbouring slides in full size. */
  disableScale?: boolean;
  inactiveSlideScale?: number;
  inactiveSlideOpacity?: number;
  hidePagination?: boolean;
  hideTitle?: boolean;
  titleStyle?: CSSProperties;
  /** Shows `renderTitle` below the slides instead of the title. */
  showRenderTitle?: boolean;
  renderTitle?: (item: Item) => ReactNode;
  itemWidth?: number;
  sliderWidth?: number;
  /** Styles of the picture, of the slide, and of the box that crops the picture. */
  entryStyle?: CSSProperties;
  entryContainerStyle?: CSSProperties;
  innerEntryContainerStyle?: CSSProperties;
}

const AUTOPLAY_DELAY = 500;
const AUTOPLAY_INTERVAL = 3000;

export function Carousels<Item extends Slide>(props: CarouselsProps<Item>) {
  const { data = [], sliderWidth = display.width, innerEntryContainerStyle: inner, disableScale } = props;
  // An explicit itemWidth comes first, then a numeric width of the cropping box, then a share of
  // the slider's width. A width such as "50%" is skipped because the calculation below needs a
  // number.
  const { itemWidth = typeof inner?.width === "number" ? inner.width : sliderWidth * sliderEntryStyles.slideShare } = props;
  const slideHeight = Number(props.entryContainerStyle?.height ?? sliderEntryStyles.slideHeight);
  const [index, setIndex] = useState(0);
  // The hook stands before && so that it runs on every render. With the operands swapped, it would
  // be skipped while autoplay is off, which breaks the order of hooks.
  const isPlaying = useHasElapsed(AUTOPLAY_DELAY) && props.autoplay;

  // `index` is outdated if the list has become shorter.
  const shown = index < data.length ? index : 0;
  const current = data[shown];
  // Reached only with an empty list, where data[0] is undefined. The return must stay below the
  // hooks.
  if (!current) return null;

  // Percentage of the slider taken by one slide. A width of 240 in a slider of 400 gives 60, and
  // the track offset of 20 leaves equal space on both sides.
  const slideSize = (itemWidth / sliderWidth) * 100;
  // The custom properties carry the look of inactive slides to the stylesheet. The cast is needed
  // because CSSProperties has no such keys.
  const looks = {
    width: sliderWidth,
    "--scale": disableScale ? 1 : (props.inactiveSlideScale ?? 0.9),
    "--opacity": props.inactiveSlideOpacity ?? 0.7,
  } as CSSProperties;
  return (
    <div className={styles.carousel} style={looks}>
      <PausingSwiper
        loop
        autoplay={isPlaying}
        autoplayInterval={AUTOPLAY_INTERVAL}
        slideSize={slideSize}
        trackOffset={(100 - slideSize) / 2}
        stuckAtBoundary={false}
        indicator={false}
        onIndexChange={setIndex}
      >
        {data.map((item, position) => (
          <Swiper.Item key={position}>
            <div className={styles.slide} data-current={position === shown}>
              <SliderEntry
                data={item}
                itemClick={props.itemOnpress}
                style={props.entryStyle}
                containerStyle={props.entryContainerStyle}
                innerContainerStyle={inner}
              />
            </div>
          </Swiper.Item>
        ))}
      </PausingSwiper>
      {!props.hidePagination && <PageDots count={data.length} current={shown} slideHeight={slideHeight} />}
      {!props.hideTitle && <Title {...props} item={current} />}
    </div>
  );
}

function Title<Item extends Slide>({ showRenderTitle, renderTitle, titleStyle, item }: CarouselsProps<Item> & { item: Item }) {
  // Without renderTitle this shows nothing; it doesn't fall back to the item's title.
  if (showRenderTitle) return renderTitle?.(item);
  return (
    <div className={styles.title} data-lines={1} style={titleStyle}>
      {item.title}
    </div>
  );
}

/** Returns true once this time has passed since the component was mounted. */
function useHasElapsed(milliseconds: number): boolean {
  const [isTime, setIsTime] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsTime(true), milliseconds);
    // Stops the timer if the carousel unmounts before the delay is over.
    return () => clearTimeout(timer);
  }, [milliseconds]);
  return isTime;
}
