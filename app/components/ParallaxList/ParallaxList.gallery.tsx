/*
 * Draws the list in three states: with a further page on offer, without rows and while loading.
 * Functions that resolve at once or never take the place of a server.
 */
import { image } from "@/common/image";
import { ParallaxList } from "./ParallaxList";

interface Visit {
  page: string;
  seconds: number;
}

const pages = ["早报 9月28日", "稳盈180天 3号", "我的名片", "家族信托入门", "秋季客户沙龙"];
/**
 * The remainder spreads the durations without random values: the five rows get 24, 61, 98, 135 and
 * 172 seconds.
 */
const visits: Visit[] = Array.from({ length: 5 }, (_, index) => ({
  page: pages[index % pages.length]!,
  seconds: 24 + ((index * 37) % 150),
}));

const drawVisit = ({ page, seconds }: Visit) => (
  <div
    style={{
      display: "flex",
      justifyContent: "space-between",
      padding: 14,
      borderBottom: "1px solid var(--color-divider)",
      background: "#fff",
    }}
  >
    {page}
    <span style={{ color: "var(--color-sub-title)" }}>{seconds}秒</span>
  </div>
);

const answer = (data: Visit[]) => async () => ({ success: true, param: { content: data } });
/**
 * Five rows fill a page of `pageSize` 5, so the list offers to load more.
 */
const fullPage = answer(visits);
const nothing = answer([]);
/**
 * Its promise stays pending, which keeps the list in its loading state.
 */
const never = () => new Promise<{ success: boolean; param: { content: Visit[] } }>(() => {});

/** Gives the list the same height as in a tab view. */
const view = { height: 420, overflow: "auto", containerType: "size" } as const;

export default {
  还有下一页: (
    <div style={view}>
      <ParallaxList api={fullPage} pageSize={5} renderItem={drawVisit} />
    </div>
  ),
  没有数据: (
    <div style={view}>
      <ParallaxList api={nothing} renderItem={drawVisit} empty={{ source: image.blank.history, title: "还没有访问记录" }} />
    </div>
  ),
  正在加载: (
    <div style={view}>
      <ParallaxList api={never} renderItem={drawVisit} />
    </div>
  ),
};
