/*
 * Describes the app's start pages and tab bar as plain data. Small builders fill one constant
 * layout when the module loads, and each call to pageDescription only adds the asset prefix for
 * the given origin. Calls with own pages share the nested objects of that layout, so a caller that
 * changed them would change later answers, too.
 */
import type { Origins } from "../../http/origins";

const title = (text: string) => ({ mode: "text", text });

const entry = (name: string, icon: string, action: string) => ({
  title: name,
  icon: `/home/DiamondZone/apps/apps_${icon}.png`,
  action: `action://${action}`,
});

const tab = (sort: number, name: string, text: string) => ({
  action: `action://${name}/tab`,
  text,
  icon: `/tabbar/tabbar_${name}.png`,
  selectIcon: `/tabbar/tabbar_${name}_select.png`,
  sort,
  visible: true,
});

/**
 * The pages that the enterprise has designed itself, with cards that the app's built-in pages lack. For all other pages, the
 * app uses its built-in layout.
 */
const ownPages = {
  screen: {
    home: {
      components: [
        { name: "SearchBar", config: { placeholder: "搜索产品、客户与素材" } },
        {
          name: "DiamondZone",
          config: {
            template: "template3",
            apps: [
              entry("财经早报", "headline", "headline/detail"),
              entry("智能名片", "card", "card/detail"),
              entry("营销线索", "market", "market/list"),
              entry("今日朋友圈", "transmit", "helper/list"),
              entry("关系图谱", "atlas", "market/atlas/list"),
            ],
          },
        },
        { name: "Headline", config: { title: { mode: "cover", cover: "/home/Headline/Headline_cover.png" } } },
        { name: "LiveShow", config: { title: title("热门直播") } },
        { name: "ShortVideo", config: { title: title("短视频获客") } },
        { name: "Feed", config: { title: title("今日朋友圈"), shareTitle: "一键转发" } },
      ],
    },
    service: {
      components: [
        { name: "ServiceSearch" },
        { name: "Service", config: { titles: [{ id: "INVEST_SERVICE", text: "精选投资" }] } },
        { name: "WealthNews" },
        { name: "News" },
      ],
    },
    studio: {
      components: [
        { name: "Profile" },
        { name: "SopOverview", config: { title: title("业绩") } },
        { name: "FeeOverview", config: { title: title("咨询服务费") } },
        { name: "InsuranceFeeOverview", config: { title: title("保险咨询服务费") } },
      ],
    },
  },
  tabbar: {
    iconSize: 22,
    list: [
      tab(1, "home", "工作台"),
      tab(2, "investor", "我的客户"),
      tab(3, "service", "服务"),
      tab(4, "studio", "业绩"),
      tab(5, "college", "学院"),
    ],
  },
};

/** Returns the enterprise's layout of the app's pages. If it is empty, the app shows its built-in pages. */
export function pageDescription({ pagesOrigin }: Origins, hasOwnPages: boolean) {
  // The empty screen has to come before the spread, so that the screen in ownPages replaces it. In
  // the reverse order, the enterprise's pages would be lost. Without own pages, there is no tabbar
  // field at all.
  return { constant: { urlPrefix: { assets: `${pagesOrigin}/template` } }, screen: {}, ...(hasOwnPages ? ownPages : {}) };
}
