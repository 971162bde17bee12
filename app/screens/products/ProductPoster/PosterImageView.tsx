import { useEffect, type CSSProperties } from "react";
import { screenUtil } from "@/common";
import type { User } from "@/common/User";
import { display } from "@/native/display";
import { WaterMark } from "@/uiKit";
import type { PosterCodes } from "./PosterCodes";
import { PosterFooter } from "./PosterFooter";
import { codeTarget, hasOption, posterOption } from "./posterOptions";
import styles from "./PosterImageView.module.css";

export interface Poster {
  /** The address of the picture. */
  uri: string;
  /** 1 if the product may be shared with customers. Otherwise, the poster's code can't open the product. */
  advisorShareConfig?: number;
  showWatermark?: boolean;
}

interface PosterImageViewProps {
  poster: Poster;
  /** The sum of the chosen values of `posterOption`. They determine the part below the picture. */
  posterSet: number;
  codes: PosterCodes;
  user: User;
  /** True for the copy that is saved or shared. It has its full height, while on the screen a tall picture scrolls. */
  isShotView?: boolean;
}

export function PosterImageView({ poster, posterSet, codes, user, isShotView = false }: PosterImageViewProps) {
  const { uri, advisorShareConfig, showWatermark } = poster;
  const adviser = hasOption(posterSet, posterOption.info) ? user : undefined;
  const target = codeTarget(posterSet, advisorShareConfig);
  useEffect(() => void codes.fetch(target), [codes, target]);
  // The design's unit is a 375th of the app's width.
  const unit = { "--unit": `${display.width / screenUtil.uiWidth}px` } as CSSProperties;
  return (
    <div className={isShotView ? styles.poster : `${styles.poster} ${styles.onScreen}`} style={unit}>
      <div className={styles.picture}>
        <img src={uri} alt="海报" />
      </div>
      {(adviser ?? target) && <PosterFooter adviser={adviser} target={target} code={codes.get(target)} />}
      {showWatermark && <WaterMark />}
    </div>
  );
}
