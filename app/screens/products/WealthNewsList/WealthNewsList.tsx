/*
 * Shows a fixed set of articles with the same two components as the real list, but takes them from
 * an array instead of a server call. Neither component receives `onPress` here.
 */
import { buildConfig } from "@/common/buildConfig";
import type { WealthArticle } from "@/net/records/WealthArticle";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { FlatList, HSpaceing, Screen } from "@/uiKit";
import { FirstArticle, ListedArticle } from "../WealthList/ListedArticle";

/**
 * Picks just the three fields that the samples fill in, so no id or text has to be invented.
 * `visitors` is a string and is handed to the row as `readers`.
 */
interface SampleArticle extends Pick<WealthArticle, "title" | "channel" | "avatar"> {
  /** The number of readers. */
  visitors?: string;
}

const { assetShare, articleShare, feedHeadline, productShareThumbnailUrl } = buildConfig.pictures;

/**
 * Needs at least one entry, because the header reads index 0 with `!`, which checks nothing at run
 * time. Four pictures serve six articles, so two of them appear twice.
 */
const sampleArticles: SampleArticle[] = [
  { title: "一个家庭需要几个账户？四个就够了", channel: "理财入门", visitors: "2386", avatar: assetShare },
  { title: "利率往下走的时候，先把哪笔钱锁定", channel: "市场观察", visitors: "1724", avatar: feedHeadline },
  { title: "给孩子讲钱，从一次买菜开始", channel: "家庭生活", visitors: "958", avatar: articleShare },
  { title: "买保险之前，先问自己这五个问题", channel: "保障规划", visitors: "3102", avatar: productShareThumbnailUrl },
  { title: "定投三年还没赚钱，是方法错了还是时间不够", channel: "投资者课堂", visitors: "1467", avatar: feedHeadline },
  { title: "退休那天，您希望账户里有什么", channel: "养老规划", visitors: "846", avatar: assetShare },
];

/** A list of sample articles on wealth. They have no text, and can't be opened. */
export class WealthNewsList extends Screen {
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false };

  override renderBody() {
    return (
      <FlatList
        mock
        data={sampleArticles}
        style={{ background: "#fff" }}
        renderHeader={() => <FirstArticle article={sampleArticles[0]!} height={140} />}
        renderItem={({ item, last }) => <ListedArticle article={item} readers={item.visitors} last={last} />}
        renderFooter={() => HSpaceing}
      />
    );
  }
}
