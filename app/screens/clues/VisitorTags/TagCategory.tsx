import { asArray } from "@/common/asArray";
import { BaseTouchable } from "@/components/baseControls/BaseTouchable";
import type { VisitorTag, VisitorTagCategory } from "@/net/records/VisitorTag";
import styles from "./VisitorTags.module.css";

interface Props {
  category: VisitorTagCategory;
  /** The ids of the tags that are being changed. */
  waiting: ReadonlySet<number>;
  onPress: (tag: VisitorTag) => void;
}

/** One without any tags isn't shown; one whose tags are all withdrawn still shows its name. */
export function TagCategory({ category: { name, tags }, waiting, onPress }: Props) {
  const all = asArray(tags);
  if (all.length === 0) return null;
  return (
    <section className={styles.category}>
      <h2>{name}</h2>
      <div className={styles.tags}>
        {all
          .filter(({ visible }) => visible === true)
          .map((tag) => (
            <BaseTouchable
              key={tag.id}
              aria-pressed={tag.highlight === true}
              aria-busy={waiting.has(tag.id)}
              className={styles.tag}
              onPress={() => onPress(tag)}
            >
              {tag.name}
            </BaseTouchable>
          ))}
      </div>
    </section>
  );
}
