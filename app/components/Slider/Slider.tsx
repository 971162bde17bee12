/*
 * Adds ready-made looks to the base slider. `type` selects an entry of `looks`, whose settings are
 * spread over the caller's, and the control is then wrapped in a box. Without a matching entry,
 * the base slider gets the caller's settings unchanged.
 */
import type { CSSProperties } from "react";
import { Slider as BaseSlider, type SliderProps as BaseSliderProps } from "../baseControls/Slider";
import styles from "./Slider.module.css";

interface SliderProps extends BaseSliderProps {
  /** "normal" or "thumbTop". Any other value gives the plain control. */
  type?: string;
}

/**
 * The track that both looks share. It replaces a caller's `trackStyle` as a whole, without merging
 * the two.
 */
const track: BaseSliderProps = {
  trackStyle: { height: 5, borderRadius: 2.5 },
  minimumTrackTintColor: "var(--color-primary)",
  maximumTrackTintColor: "#dbdbdb",
};

const looks: Partial<Record<string, { box?: string; control: BaseSliderProps }>> = {
  normal: {
    box: styles.normal,
    control: { ...track, thumbStyle: { width: 20, height: 20, boxShadow: "0 2px 2px rgb(0 0 0 / 0.35)" } },
  },
  // The thumb is transparent, so only `thumbImage` shows, above the track.
  thumbTop: {
    box: styles.thumbTop,
    control: {
      ...track,
      thumbStyle: { width: 25, height: 25, background: "transparent", boxShadow: "none", transform: "translateY(-12px)" },
    },
  },
};

/**
 * With a look, `style` applies to the box and the control gets `fill`. Without one, there is no
 * box, so `style` goes to the control itself.
 */
export function Slider({ type = "", style, ...control }: SliderProps) {
  const look = looks[type];
  if (!look) return <BaseSlider {...control} style={style} />;
  return (
    <div className={look.box} style={style}>
      <BaseSlider {...control} {...look.control} style={fill} />
    </div>
  );
}

const fill: CSSProperties = { flex: 1, padding: "var(--travel)" };
