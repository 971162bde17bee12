import { EMOTIONS_ZHCN } from "@/common/images/emotions";
import { screenPictures } from "@/common/images/screenPictures";
import { BaseTouchable } from "../baseControls/BaseTouchable";
import { ViewPagers } from "../ViewPagers/ViewPagers";
import { DELETE_KEY } from "./DELETE_KEY";
import styles from "./EmotionsView.module.css";

interface Cell {
  key: number;
  /** A code such as "[微笑]", or `DELETE_KEY`. */
  value: string;
}

/** Number of emoticons on a full page. The last place is for the delete key. */
const CODES_ON_A_PAGE = 31;

const cells = Object.keys(EMOTIONS_ZHCN).map((value, key) => ({ key, value }));

const pages: Cell[][] = [
  [...cells.slice(0, CODES_ON_A_PAGE), { key: 100, value: DELETE_KEY }],
  [...cells.slice(CODES_ON_A_PAGE), { key: 101, value: DELETE_KEY }],
];

/** Shows the emoticons. A press leaves the focus in the text field, so that the keyboard stays as it is. */
export function EmotionsView({ onSelected }: { onSelected?: (value: string) => void }) {
  const contents = pages.map((page, index) => ({
    title: `表情第${index + 1}页`,
    content: <EmotionsPage dataSource={page} onPress={onSelected} />,
  }));
  return (
    <section className={styles.pager} data-scroll-x aria-label="表情">
      <ViewPagers pages={contents} />
    </section>
  );
}

const EmotionsPage = ({ dataSource, onPress }: { dataSource: Cell[]; onPress?: (value: string) => void }) => (
  <div className={styles.page}>
    {dataSource.map(({ key, value }) => (
      <BaseTouchable key={key} debounceMillisecond={0} onMouseDown={(event) => event.preventDefault()} onPress={() => onPress?.(value)}>
        {value === DELETE_KEY ? (
          <img src={screenPictures.chat.emotionDelete} alt="删除" draggable={false} className={styles.delete} />
        ) : (
          <img src={EMOTIONS_ZHCN[value]} alt={value.slice(1, -1)} draggable={false} />
        )}
      </BaseTouchable>
    ))}
  </div>
);
