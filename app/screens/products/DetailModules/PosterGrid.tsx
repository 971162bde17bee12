import { BaseTouchable } from "@/components/baseControls";
import { Image } from "@/uiKit";
import styles from "./PosterGrid.module.css";

/** Four posters are shown two by two, others in rows of up to three. */
export const columnsFor = (count: number): number => (count === 4 ? 2 : Math.min(count, 3));

/** Small pictures of posters. `posters` are their addresses. */
export function PosterGrid({ posters, onPress }: { posters: readonly string[]; onPress: (uri: string) => void }) {
  return (
    <div className={styles.grid} style={{ gridTemplateColumns: `repeat(${columnsFor(posters.length)}, max-content)` }}>
      {posters.map((uri, index) => (
        <BaseTouchable key={index} activeOpacity={0.8} aria-label={`海报${index + 1}`} onPress={() => onPress(uri)}>
          <Image source={{ uri }} className={styles.poster} />
        </BaseTouchable>
      ))}
    </div>
  );
}
