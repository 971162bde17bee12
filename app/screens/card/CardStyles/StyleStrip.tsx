import { useLayoutEffect, useRef, type CSSProperties } from "react";
import { BaseTouchable } from "@/components/baseControls";
import type { StyleOption } from "./offeredStyles";
import styles from "./StyleStrip.module.css";

interface Props {
  options: readonly StyleOption[];
  /** The code of the chosen style. */
  chosen: number;
  onChoose: (code: number) => void;
}

/** The number of styles that fit side by side on a small phone. */
const VISIBLE_STYLES = 3;

/** A row of thumbnails of the styles that the card can have. */
export function StyleStrip({ options, chosen, onChoose }: Props) {
  const strip = useRef<HTMLDivElement>(null);
  const isDrawn = useRef(false);
  const place = options.findIndex(({ code }) => code === chosen);
  const isFar = place >= VISIBLE_STYLES;

  useLayoutEffect(() => {
    const { scrollWidth } = strip.current!;
    strip.current!.scrollTo({ left: isFar ? scrollWidth : 0, behavior: isDrawn.current ? "smooth" : "instant" });
    isDrawn.current = true;
  }, [isFar]);

  const radio = (code: number) => ({ role: "radio", "aria-checked": code === chosen });
  return (
    <div ref={strip} data-scroll-x role="radiogroup" aria-label="名片样式" className={styles.strip}>
      {options.map(({ code, name, picture }) => (
        <BaseTouchable key={code} {...radio(code)} className={styles.option} onPress={() => onChoose(code)}>
          <img src={picture} alt="" />
          {name}
        </BaseTouchable>
      ))}
      <i className={styles.bar} style={{ "--place": place } as CSSProperties} />
    </div>
  );
}
