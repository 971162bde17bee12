/*
 * Wraps the slider of antd-mobile and adds an upper limit for the thumb, a custom thumb and track
 * colors. The position is kept in state, so the thumb follows the finger even if the parent
 * doesn't store the value. Each movement is cut to the limit first, then stored and reported.
 */
import { Slider as ReadySlider } from "antd-mobile";
import { useState, type CSSProperties } from "react";
import styles from "./Slider.module.css";

export interface SliderProps {
  value?: number;
  minimumValue?: number;
  maximumValue?: number;
  step?: number;
  /** The thumb can't be moved beyond this value. */
  limitMaxValue?: number;
  onValueChange?: (value: number) => void;
  /** Called when the finger is lifted. */
  onSlidingComplete?: (value: number) => void;
  disabled?: boolean;
  /** The address of a picture that replaces the white disc. */
  thumbImage?: string;
  thumbStyle?: CSSProperties;
  trackStyle?: { height?: number; borderRadius?: number };
  minimumTrackTintColor?: string;
  maximumTrackTintColor?: string;
  style?: CSSProperties;
  "aria-label"?: string;
}

export function Slider(props: SliderProps) {
  // Without `limitMaxValue` the thumb can reach the end of the track, as the limit defaults to
  // `maximumValue`.
  const {
    value = 0,
    minimumValue = 0,
    maximumValue = 1,
    step = 0.01,
    limitMaxValue = maximumValue,
    onValueChange,
    onSlidingComplete,
  } = props;
  const [previousValue, setPreviousValue] = useState(value);
  const [current, setCurrent] = useState(value);
  // Takes over a new `value` from the parent while rendering, before the old position is drawn. If
  // the parent repeats the same value, the position the user chose stays.
  if (value !== previousValue) {
    setPreviousValue(value);
    setCurrent(value);
  }

  // `next` is always a single number, because the slider has only one thumb.
  const within = (next: number | [number, number]) => Math.min(Number(next), limitMaxValue);
  const slide = (next: number) => {
    // Beyond the limit, each movement gives the same number. With a limit of 0.8, dragging from
    // 0.8 to 0.9 yields 0.8 again and isn't reported.
    if (next === current) return;
    setCurrent(next);
    onValueChange?.(next);
  };
  return (
    <ReadySlider
      className={styles.slider}
      style={looks(props)}
      min={minimumValue}
      max={maximumValue}
      step={step}
      value={Math.min(Math.max(current, minimumValue), maximumValue)}
      disabled={props.disabled}
      onChange={(next) => slide(within(next))}
      onAfterChange={(next) => onSlidingComplete?.(within(next))}
      icon={<Thumb {...props} />}
      {...(props["aria-label"] && { "aria-label": props["aria-label"] })}
    />
  );
}

function Thumb({ thumbImage, thumbStyle }: SliderProps) {
  return thumbImage ? (
    <img className={styles.picture} src={thumbImage} alt="" draggable={false} style={thumbStyle} />
  ) : (
    <i className={styles.disc} style={thumbStyle} />
  );
}

/**
 * Passes the colors and sizes to the style sheet as custom properties. `style` comes last, so it
 * can override them.
 */
function looks({ style, trackStyle, minimumTrackTintColor, maximumTrackTintColor }: SliderProps): CSSProperties {
  return {
    "--fill-color": minimumTrackTintColor,
    "--rest-color": maximumTrackTintColor,
    "--track-height": trackStyle?.height && `${trackStyle.height}px`,
    "--track-radius": trackStyle?.borderRadius && `${trackStyle.borderRadius}px`,
    ...style,
  } as CSSProperties;
}
