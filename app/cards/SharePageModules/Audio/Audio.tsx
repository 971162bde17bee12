/*
 * Draws a player for one recording: a button, a slider and two times. It keeps no state of its
 * own: `useBroadcast` supplies the phase, position and duration, and takes the events of the
 * button and the slider. Each move of the slider goes to `startScrubbing`, and letting go calls
 * `endScrubbing`, which plays from there. After a failure, the same button retries.
 */
import { formatTime } from "@/common";
import { screenPictures } from "@/common/images/screenPictures";
import { BaseTouchable } from "@/components/baseControls";
import { Slider } from "@/uiKit";
import type { AudioBlock } from "../PageBlock";
import { useBroadcast } from "./useBroadcast";
import styles from "./Audio.module.css";

const { audioPause, audioPlay } = screenPictures.headline;

/** The spoken version of the morning paper. */
export function Audio({ data: { url } }: Pick<AudioBlock, "data">) {
  // `duration` is 0 until the length is known. The slider then gets a maximum of 1, with
  // `limitMaxValue` still at 0.
  const { phase, isPlaying, position, duration, toggle, startScrubbing, endScrubbing } = useBroadcast(url);
  return (
    <section className={styles.player}>
      <BaseTouchable aria-label={isPlaying ? "暂停" : "播放"} onPress={toggle}>
        <img src={isPlaying ? audioPause : audioPlay} alt="" />
      </BaseTouchable>
      <div className={styles.broadcast}>
        <h3>财经早班车</h3>
        <p>{phase === "failed" ? "播放失败，请点击重试" : "听热点 众览天下事"}</p>
        <Slider
          value={position}
          // The slider can't show an empty range.
          maximumValue={duration || 1}
          limitMaxValue={duration}
          onValueChange={startScrubbing}
          onSlidingComplete={endScrubbing}
          trackStyle={{ height: 2 }}
          thumbStyle={{ width: 2, height: 2, background: "var(--color-primary)" }}
          maximumTrackTintColor="#eee"
          style={{ height: 24, padding: "3px 0" }}
          aria-label="播放进度"
        />
        <div className={styles.times}>
          <time>{formatTime(position)}</time>
          <time>{formatTime(duration)}</time>
        </div>
      </div>
    </section>
  );
}
