/*
 * Lays out the buttons and the seek bar of a recording in three ways: on a cover, in a bar and on
 * a page. Nothing here keeps state: the caller passes the player, its latest `playback` and the
 * callbacks. Each layout hands its properties on to AudioProgress, which swaps the seek bar for a
 * retry button after a failure. That button and the play button share `onToggle`, so the caller
 * decides by phase what a press does.
 */
import { image } from "@/common/image";
import { BaseTouchable } from "@/components/baseControls/BaseTouchable";
import { RemotePicture } from "@/components/Image/RemotePicture";
import { AudioProgress, type AudioProgressProps } from "./AudioProgress";
import { PlayButton } from "./PlayButton";
import styles from "./AudioControls.module.css";

interface AudioControlsProps extends AudioProgressProps {
  avatar?: string;
  canNext?: boolean;
  canPrevious?: boolean;
  next?: () => void;
  previous?: () => void;
}

const { college, education, service } = image;

/** The controls on a course's cover. The seek bar runs along the cover's lower edge. */
export function CoverControls(props: AudioControlsProps) {
  const { playback, avatar, onToggle } = props;
  const { playerPrevious, playerPreviousUnable, playerStart, playerPause, playerNext, playerNextUnable } = college.detail;
  return (
    <div className={styles.onCover}>
      <RemotePicture uri={avatar} className={styles.picture} />
      <div className={styles.buttons}>
        <Skip name="上一个" picture={playerPrevious} unable={playerPreviousUnable} isAble={props.canPrevious} onPress={props.previous} />
        <PlayButton phase={playback.phase} play={playerStart} pause={playerPause} onPress={onToggle} />
        <Skip name="下一个" picture={playerNext} unable={playerNextUnable} isAble={props.canNext} onPress={props.next} />
      </div>
      <AudioProgress {...props} />
    </div>
  );
}

/** A white bar with the controls, below the picture of a recording. */
export function BarControls(props: AudioControlsProps) {
  const { playback, onToggle } = props;
  const { audioPrevious, audioPreviousDisable, audioPlay, audioPause, audioNext, audioNextDisable } = education;
  return (
    <div className={styles.inBar}>
      <AudioProgress {...props} />
      <div className={styles.buttons}>
        <Skip name="上一个" picture={audioPrevious} unable={audioPreviousDisable} isAble={props.canPrevious} onPress={props.previous} />
        <PlayButton phase={playback.phase} play={audioPlay} pause={audioPause} onPress={onToggle} />
        <Skip name="下一个" picture={audioNext} unable={audioNextDisable} isAble={props.canNext} onPress={props.next} />
      </div>
    </div>
  );
}

/** The controls of a recording that has a whole page to itself. */
export function PageControls(props: AudioControlsProps) {
  // This layout has no skip buttons and no cover picture, so `canNext`, `canPrevious`, `next`,
  // `previous` and `avatar` have no effect here.
  const { audioIcon, audioPlay, audioPause } = service.detail;
  return (
    <div className={styles.onPage}>
      <img className={styles.sign} src={audioIcon} alt="" />
      <AudioProgress {...props} />
      <PlayButton phase={props.playback.phase} play={audioPlay} pause={audioPause} onPress={props.onToggle} />
    </div>
  );
}

interface SkipProps {
  name: string;
  picture: string;
  unable: string;
  isAble?: boolean;
  onPress?: () => void;
}

/**
 * The button is disabled unless `isAble` is true, so a caller that passes `next` without `canNext`
 * gets the greyed state and no reaction to presses. The label on the button names it, which is why
 * the picture has an empty `alt`.
 */
function Skip({ name, picture, unable, isAble = false, onPress }: SkipProps) {
  return (
    <BaseTouchable aria-label={name} disabled={!isAble} onPress={onPress}>
      <img src={isAble ? picture : unable} alt="" />
    </BaseTouchable>
  );
}
