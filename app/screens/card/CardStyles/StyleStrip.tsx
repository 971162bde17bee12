import { useLayoutEffect, useRef, type CSSProperties } from "react";
import { BaseTouchable } from "@/components/baseControls";
import type { StyleOption } from "./offeredStyles";
import styles from "./StyleStrip.module.css";

interface Props {
  options: readonly StyleOption[];
  /** The code of the one that is chosen. */
  chosen: number;
  onChoose: (code: number) => void;
}

/** As many show beside each other on a small phone. */
const IN_SIGHT = 3;

/** The styles that the card can have, in small. */
export function StyleStrip({ options, chosen, onChoose }: Props) {
  const strip = useRef<HTMLDivElement>(null);
  const isDrawn = useRef(false);
  const place = options.findIndex(({ code }) => code === chosen);
  const isFar = place >= IN_SIGHT;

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
