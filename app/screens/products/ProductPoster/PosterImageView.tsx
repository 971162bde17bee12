import { useEffect, type CSSProperties } from "react";
import { screenUtil } from "@/common";
import type { User } from "@/common/User";
import { display } from "@/native/display";
import { WaterMark } from "@/uiKit";
import type { PosterCodes } from "./PosterCodes";
import { PosterFooter } from "./PosterFooter";
import { codeTarget, isOn, posterOption } from "./posterOptions";
import styles from "./PosterImageView.module.css";

/** A product's poster, and what is told of the product on it. */
export interface Poster {
  /** The address of the picture. */
  uri: string;
  /** Only with 1 the code may lead to the product. */
  advisorShareConfig?: number;
  showWatermark?: boolean;
}

interface PosterImageViewProps {
  poster: Poster;
  /** What stands below the picture: the bits of `posterOption`. */
  posterSet: number;
  codes: PosterCodes;
  user: User;
  /** In its full height, to be saved. Otherwise a tall picture scrolls. */
  isShotView?: boolean;
}

export function PosterImageView({ poster, posterSet, codes, user, isShotView = false }: PosterImageViewProps) {
  const { uri, advisorShareConfig, showWatermark } = poster;
  const adviser = isOn(posterSet, posterOption.info) ? user : undefined;
  const target = codeTarget(posterSet, advisorShareConfig);
  useEffect(() => void codes.fetch(target), [codes, target]);
  // What the design counts in: a 375th of the app's width.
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
