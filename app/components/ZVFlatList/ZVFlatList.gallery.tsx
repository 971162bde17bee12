/*
 * Shows a `ZVFlatList` in four states, each under the title that is its key in the default export.
 * The lists get their rows from local functions that imitate the server's paged replies, so no
 * network is needed. One of these replies with pages of made-up rows, one with an empty page, and
 * one never replies.
 */
import { style } from "@/common/style";
import { theme } from "@/common/theme";
import type { LeadsReply, Paging } from "@/net/call";
import type { Page } from "@/net/records/Page";
import { ZVFlatList } from "./ZVFlatList";

interface Clue {
  name: string;
  source: string;
}

const sources = ["智能名片", "早报分享", "海报扫码"];
const clues = Array.from({ length: 45 }, (_, index): Clue => ({ name: `访客 ${index + 1}`, source: sources[index % 3]! }));
/**
 * `setTimeout` passes its third argument to `resolve`, so the reply arrives after 600 ms.
 */
const soon = (param: Page<Clue>) => new Promise<LeadsReply<Page<Clue>>>((resolve) => setTimeout(resolve, 600, { success: true, param }));

/**
 * Pages count from 0. With 45 rows and a page size of 20, page 2 holds rows 40 to 44 and is the
 * last, because 60 >= 45.
 */
const getClues = ({ page = 0, pageSize = 20 }: Paging) =>
  soon({
    content: clues.slice(page * pageSize, (page + 1) * pageSize),
    totalElements: clues.length,
    last: (page + 1) * pageSize >= clues.length,
  });
const getNone = () => soon({ content: [], totalElements: 0, last: true });
/**
 * The promise never settles, which keeps the list in its first loading state.
 */
const wait = () => new Promise<LeadsReply<Page<Clue>>>(() => {});

const row = { ...style.flexHBetween, padding: 14, background: theme.color.sub };
const drawClue = ({ name, source }: Clue) => (
  <div style={row}>
    <span style={style.title}>{name}</span>
    <span style={style.hint}>来自{source}</span>
  </div>
);
const drawTotal = ({ total }: { total: number }) => <div style={{ ...style.hint, padding: "10px 14px" }}>共 {total} 条线索</div>;
const empty = { title: "暂无线索" };
/**
 * The fixed height limits the view, so that the 45 rows have to scroll.
 */
const size = { display: "flex", height: 420 };

export default {
  列表头与分隔线: (
    <div style={size}>
      <ZVFlatList
        api={getClues}
        renderItem={drawClue}
        renderHeader={drawTotal}
        renderSeparator={() => <div style={style.borderBottom} />}
      />
    </div>
  ),
  首次加载中: (
    <div style={size}>
      <ZVFlatList api={wait} renderItem={drawClue} />
    </div>
  ),
  没有数据: (
    <div style={size}>
      <ZVFlatList api={getNone} renderItem={drawClue} empty={empty} />
    </div>
  ),
  "没有数据，保留列表头": (
    <div style={size}>
      <ZVFlatList api={getNone} renderItem={drawClue} renderHeader={drawTotal} empty={{ ...empty, header: { visible: true } }} />
    </div>
  ),
};
