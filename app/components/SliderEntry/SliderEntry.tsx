import type { CSSProperties } from "react";
import { BaseTouchable } from "../baseControls/BaseTouchable";
import { RemotePicture } from "../Image/RemotePicture";
import { sliderEntryStyles } from "./sliderEntryStyles";

export interface Slide {
  uri?: string;
  title?: string;
}

interface SliderEntryProps<Item extends Slide> {
  data: Item;
  itemClick?: (item: Item) => void;
  /** The styles of the whole slide, of the box that clips the picture, and of the picture. */
  containerStyle?: CSSProperties;
  innerContainerStyle?: CSSProperties;
  style?: CSSProperties;
  /** Gives the slide a dark background. */
  even?: boolean;
}

export function SliderEntry<Item extends Slide>({
  data,
  itemClick,
  containerStyle,
  innerContainerStyle,
  style,
  even,
}: SliderEntryProps<Item>) {
  const { slide, picture, pictureEven } = sliderEntryStyles;
  return (
    <BaseTouchable
      activeOpacity={1}
      aria-label={data.title || "图片"}
      style={{ display: "block", ...slide, ...containerStyle }}
      onPress={() => itemClick?.(data)}
    >
      <span style={{ display: "block", ...picture, ...(even && pictureEven), ...innerContainerStyle }}>
        <RemotePicture uri={data.uri} style={style} />
      </span>
    </BaseTouchable>
  );
}
