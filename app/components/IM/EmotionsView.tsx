import { emotionCodes } from "@/common/emotionCodes";
import { ViewPagers } from "../ViewPagers/ViewPagers";
import { EmotionsPage, type EmotionCell } from "./EmotionsPage";
import styles from "./EmotionsView.module.css";

/** What the delete key hands over in the place of a code. */
const DELETE = "/{del";
/** So many and the delete key fill a page. */
const CODES_ON_A_PAGE = 31;

const cells = emotionCodes.map((value, key) => ({ key, value }));

const pages: EmotionCell[][] = [
  [...cells.slice(0, CODES_ON_A_PAGE), { key: 100, value: DELETE }],
  [...cells.slice(CODES_ON_A_PAGE), { key: 101, value: DELETE }],
];

/** The emoticons to choose from. A press leaves the focus in the text field, and with it the keyboard where it is. */
export function EmotionsView({ onSelected }: { onSelected?: (value: string) => void }) {
  const contents = pages.map((page, index) => ({
    title: `表情第${index + 1}页`,
    content: <EmotionsPage dataSource={page} onPress={onSelected} />,
  }));
  return (
    <section ref={keepFocus} className={styles.pager} data-scroll-x aria-label="表情">
      <ViewPagers pages={contents} />
    </section>
  );
}

function keepFocus(pager: HTMLElement | null) {
  const keep = (event: MouseEvent) => event.preventDefault();
  pager?.addEventListener("mousedown", keep);
  return () => pager?.removeEventListener("mousedown", keep);
}
