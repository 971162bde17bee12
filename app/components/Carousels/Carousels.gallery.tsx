/*
 * Gallery examples of the carousel: full-size slides that play by themselves, narrower slides with
 * a custom title, and a single slide.
 */
import { Carousels } from "./Carousels";

const banner = (title: string) => ({ title, uri: `/pictures/activity/${title}.svg` });
const banners = ["中秋客户答谢会", "四季度资产配置策略会", "家族信托一对一咨询周"].map(banner);

/**
 * Carousels also reads this height to place the dots. The paddings only reach the slide's
 * container.
 */
const home = { height: 181, paddingTop: 14, paddingBottom: 6 };
const activity = { width: 209, height: 132, paddingTop: 12, paddingBottom: 2 };
const rounded = { borderRadius: 6 };

/**
 * Takes effect only together with showRenderTitle, and replaces the built-in title.
 */
const caption = ({ title }: { title: string }) => <p style={{ margin: "12px 14px", textAlign: "center" }}>{title}</p>;

export default {
  首页横幅: (
    <Carousels
      autoplay
      disableScale
      inactiveSlideOpacity={1}
      hideTitle
      data={banners}
      entryContainerStyle={home}
      innerEntryContainerStyle={rounded}
    />
  ),
  "两侧缩小，自定标题": (
    <Carousels
      hidePagination
      showRenderTitle
      renderTitle={caption}
      data={banners}
      itemWidth={209}
      entryContainerStyle={activity}
      innerEntryContainerStyle={rounded}
    />
  ),
  只有一张: <Carousels hidePagination data={banners.slice(0, 1)} />,
};
