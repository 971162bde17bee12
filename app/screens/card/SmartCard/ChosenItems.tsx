/*
 * Shows a section of the card either as a carousel or as rows that can be swiped. `useRecommended`
 * supplies the items and the actions, the section tells how an item looks and where it leads, and
 * `SectionFrame` adds the title, the button to add items and the loading and error states.
 */
import type { SignedIn } from "@/common/User";
import { BaseTouchable } from "@/components/baseControls";
import { SwipeRow, Swiper } from "@/uiKit";
import type { Recommended } from "./readSection";
import { SectionFrame } from "./SectionFrame";
import type { ChosenSection } from "./sections";
import { type SectionHost, useRecommended } from "./useRecommended";
import styles from "./sections.module.css";

const CAROUSEL_HEIGHT = 170;
const dotsBesideDate = { bottom: 5, justifyContent: "flex-end" };

interface Props<Item> {
  section: ChosenSection<Item>;
  context: SignedIn;
  host: SectionHost;
}

/** A section whose items are chosen on the card itself. */
export function ChosenItems<Item>({ section, context, host }: Props<Item>) {
  const { title, Row, isCarousel, target } = section;
  const { rows = [], isLoading, failure, retry, add, remove } = useRecommended(section, context, host);

  const itemOf = ({ item, id }: Recommended<Item>) => (
    <BaseTouchable key={id} className={styles.item} onPress={() => host.openTarget(target(item, context))}>
      <Row item={item} />
    </BaseTouchable>
  );
  const rowOf = (row: Recommended<Item>) => {
    const { id, entryId } = row;
    // Removing needs the id of the entry, so a row without one can't be deleted. Independent
    // advisers can't delete rows at all.
    const onDelete = context.user.independent || entryId === undefined ? undefined : () => void remove(entryId);
    return (
      <SwipeRow key={id} onDelete={onDelete}>
        {itemOf(row)}
      </SwipeRow>
    );
  };
  // Without rows this is `false`, for which React draws nothing, so no empty carousel appears.
  const carousel = rows.length > 0 && (
    <div className={styles.carousel}>
      <Swiper autoplay height={CAROUSEL_HEIGHT} paginationStyle={dotsBesideDate}>
        {rows.map(itemOf)}
      </Swiper>
    </div>
  );
  return (
    <SectionFrame title={title} isLoading={isLoading} failure={failure} onRetry={retry} onAdd={() => void add()}>
      {isCarousel ? carousel : rows.map(rowOf)}
    </SectionFrame>
  );
}
