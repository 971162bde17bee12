import type { PointerEvent } from "react";
import styles from "./LetterIndex.module.css";

interface LetterIndexProps {
  letters: readonly string[];
  onChoose: (letter: string) => void;
}

/** Letters that scroll the list to their section. They are smaller than a finger, so the adviser can also slide over them. */
export function LetterIndex({ letters, onChoose }: LetterIndexProps) {
  const point = ({ currentTarget, clientY, buttons }: PointerEvent) => {
    const { top, height } = currentTarget.getBoundingClientRect();
    const letter = letters[Math.floor(((clientY - top) / height) * letters.length)];
    if (letter && buttons > 0) onChoose(letter);
  };
  return (
    <nav aria-label="字母索引" className={styles.index} onPointerDown={point} onPointerMove={point}>
      {letters.map((letter) => (
        <button key={letter} type="button" onClick={() => onChoose(letter)}>
          {letter}
        </button>
      ))}
    </nav>
  );
}
