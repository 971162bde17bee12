import { Swiper } from "antd-mobile";
import { useState, type CSSProperties, type ReactNode } from "react";
import { SliderEntry, type Slide } from "../SliderEntry/SliderEntry";
import { sliderEntryStyles } from "../SliderEntry/sliderEntryStyles";
import { PageDots } from "./PageDots";
import { useSoon } from "./useSoon";
import styles from "./Carousels.module.css";

interface CarouselsProps<Item extends Slide> {
  data?: readonly Item[];
  itemOnpress?: (item: Item) => void;
  autoplay?: boolean;
  /** The slides beside the current one keep their size. */
  disableScale?: boolean;
  inactiveSlideScale?: number;
  inactiveSlideOpacity?: number;
  hidePagination?: boolean;
  hideTitle?: boolean;
  titleStyle?: CSSProperties;
  /** The line under the slides comes from `renderTitle`. */
  showRenderTitle?: boolean;
  renderTitle?: (item: Item) => ReactNode;
  itemWidth?: number;
  sliderWidth?: number;
  /** Of the picture, of the slide and of the box that cuts the picture. */
  entryStyle?: CSSProperties;
  entryContainerStyle?: CSSProperties;
  innerEntryContainerStyle?: CSSProperties;
}

const AUTOPLAY_DELAY = 500;
const AUTOPLAY_INTERVAL = 3000;

export function Carousels<Item extends Slide>(props: CarouselsProps<Item>) {
  const { data = [], sliderWidth = sliderEntryStyles.sliderWidth, innerEntryContainerStyle: inner, disableScale } = props;
  const { itemWidth = typeof inner?.width === "number" ? inner.width : sliderEntryStyles.itemWidth } = props;
  const slideHeight = Number(props.entryContainerStyle?.height ?? sliderEntryStyles.slideHeight);
  const [index, setIndex] = useState(0);
  const isPlaying = useSoon(AUTOPLAY_DELAY) && props.autoplay;

  // The list may have become shorter beneath the slide that showed.
  const shown = index < data.length ? index : 0;
  const current = data[shown];
  if (!current) return null;

  const slideSize = (itemWidth / sliderWidth) * 100;
  const looks = {
    width: sliderWidth,
    "--scale": disableScale ? 1 : (props.inactiveSlideScale ?? 0.9),
    "--opacity": props.inactiveSlideOpacity ?? 0.7,
  } as CSSProperties;
  return (
    <div className={styles.carousel} style={looks}>
      <Swiper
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
      </Swiper>
      {!props.hidePagination && <PageDots count={data.length} current={shown} slideHeight={slideHeight} />}
      {!props.hideTitle && <Title {...props} item={current} />}
    </div>
  );
}

function Title<Item extends Slide>({ showRenderTitle, renderTitle, titleStyle, item }: CarouselsProps<Item> & { item: Item }) {
  if (showRenderTitle) return renderTitle?.(item);
  return (
    <div className={styles.title} data-lines={1} style={titleStyle}>
      {item.title}
    </div>
  );
}
