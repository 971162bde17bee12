import { DotLoading } from "antd-mobile";
import { BaseTouchable } from "@/components/baseControls";
import type { SignedIn } from "@/net/links";
import { SwipeRow, Swiper } from "@/uiKit";
import { SectionFailure } from "./SectionFailure";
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

/** A section whose items the adviser chooses here. */
export function ChosenItems<Item>({ section, context, host }: Props<Item>) {
  const { title, Row, isCarousel, target } = section;
  const { rows, failure, readAgain, add, remove } = useRecommended(section, context, host);
  const isIndependent = Number(context.user.independent) === 1;

  const items = rows?.map(({ item, id, entryId }) => {
    const row = (
      <BaseTouchable key={id} className={isCarousel ? styles.page : styles.item} onPress={() => host.follow(target(item, context))}>
        <Row item={item} />
      </BaseTouchable>
    );
    if (isCarousel) return row;
    const onDelete = isIndependent || entryId === undefined ? undefined : () => void remove(entryId);
    return (
      <SwipeRow key={id} onDelete={onDelete}>
        {row}
      </SwipeRow>
    );
  });

  return (
    <section className={styles.section} aria-label={title} aria-busy={!rows && failure === undefined}>
      <header>
        <h2>{title}</h2>
        <BaseTouchable className={styles.add} aria-label={`添加${title}`} onPress={() => void add()}>
          添加
        </BaseTouchable>
      </header>
      {failure !== undefined && <SectionFailure msg={failure} onRetry={() => void readAgain()} />}
      {!items && failure === undefined && (
        <output className={styles.loading} aria-label="加载中">
          <DotLoading />
        </output>
      )}
      {isCarousel ? (
        <div className={styles.carousel}>
          <Swiper autoplay height={CAROUSEL_HEIGHT} paginationStyle={dotsBesideDate}>
            {items}
          </Swiper>
        </div>
      ) : (
        items
      )}
    </section>
  );
}
