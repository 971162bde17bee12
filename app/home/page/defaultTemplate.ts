import { buildConfig } from "@/common/buildConfig";
import type { PageSection, TemplateComponent, TemplateConstant, TemplateScreen } from "@/store/TemplateConfig";

const { assets, categoryIcons, advertisement } = buildConfig.builtInPages;

const title = (text: string) => ({ mode: "text", text });

/** The title, the end of the icon's file name, and the link without "action://". */
type Entry = readonly [title: string, icon: string, action: string];

const entries = (folder: string, list: readonly Entry[]) =>
  list.map(([name, icon, action]) => ({ title: name, icon: `${folder}${icon}.png`, action: `action://${action}` }));

const zone = (list: readonly Entry[]) => ({ template: "template4", apps: entries("/home/DiamondZone/apps/apps_", list) });

const grid = (page: "studio" | "apps", template: string, text: string, list: readonly Entry[]): TemplateComponent => ({
  name: "Grid",
  config: { title: title(text), template, apps: entries(page === "apps" ? "/apps/Grid/apps_" : "/studio/Grid/Grid_", list) },
});

const cube = (number: number, action: string) => ({ cover: `/home/Cube/Cube_${number}.png`, action });

const home: TemplateComponent[] = [
  { name: "SearchBar", config: { placeholder: "找素材 | 搜客户 | 查产品" } },
  {
    name: "DiamondZone",
    config: zone([
      ["精品海报", "poster", "poster/list"],
      ["转发助手", "transmit", "transmit/detail"],
      ["智能名片", "card", "card/detail"],
      ["营销线索", "market", "market/list"],
      ["营销分析", "bi", "market/bi/tab"],
      ["财经资讯", "content", "content/list"],
      ["财商Club", "education", "education/list"],
      ["活动", "activity", "activity/list"],
      ["线索达人榜", "talent", "market/talent/list"],
      ["全部应用", "applications", "applications/tab"],
    ]),
  },
  { name: "Carousel", config: { template: "template1", type: 3 } },
  { name: "Headline", config: { title: { mode: "cover", cover: "/home/Headline/Headline_cover.png" } } },
  { name: "Media", config: { title: title("财经晚八点"), count: 1 } },
  { name: "ActivityNotifcation", config: { icon: "/home/ActivityNotifcation/ActivityNotifcation_def.png" } },
  {
    name: "Cube",
    config: {
      template: "template1",
      covers: [cube(1, "action://education/list"), cube(2, "action://card/detail"), cube(3, "action://market/list")],
    },
  },
  { name: "Activity", config: { title: title("推荐活动"), count: 3 } },
];

const studio: TemplateComponent[] = [
  { name: "Profile" },
  grid("studio", "template1", "", [
    ["服务", "service", "service/tab"],
    ["客户", "investor", "investor/tab"],
    ["预约处理", "appoint", "appoint/list"],
  ]),
  { name: "Notification", config: { title: title("最新通知"), count: 3 } },
  { name: "FeeOverview", config: { title: title("咨询服务费") } },
  { name: "SopOverview", config: { title: title("业绩") } },
  { name: "Group", config: { cover: "/studio/Group/Group_cover.png", action: "action://team/tab" } },
  grid("studio", "template2", "工作台", [
    ["工作日历", "calendar", "calendar/tab"],
    ["签约记录", "reservation", "reservation/tab"],
    ["保单查询", "insurance", "insurance/list"],
    ["信息披露", "disclosure", "disclosure/list"],
    ["咨询服务费", "fee", "consult/fee/tab"],
    ["资产配置", "strategy", "strategy/list"],
    ["沟通记录", "tracking", "tracking/list"],
    ["会话消息", "conversation", "conversation/list"],
    ["合作邀请", "invitations", "invitations/tab"],
    ["服务支持", "cs", "cs/tab"],
  ]),
];

const service: TemplateComponent[] = [
  { name: "ServiceSearch" },
  { name: "ServiceGrid", config: { title: title("服务分类"), assets: categoryIcons } },
  { name: "ADShow", config: { action: advertisement, cover: "/studio/ADShow/ADShow_service.png" } },
  { name: "InvestmentService", config: { title: title("投资服务") } },
  { name: "InsuranceService", config: { title: title("保险服务") } },
  { name: "TransactionService", config: { title: title("事务服务") } },
  { name: "Media", config: { title: title("财商Club"), count: 2 } },
];

const college: TemplateComponent[] = [
  { name: "Carousel", config: { template: "template1", type: 7 } },
  {
    name: "Course",
    config: {
      titles: [
        { mode: "text", text: "热门课程", id: "HOT_COURSE" },
        { mode: "text", text: "最新上架", id: "LATEST_COURSE" },
      ],
    },
  },
  { name: "Carousel", config: { isAdShow: true, type: 8 } },
  { name: "Train" },
];

const apps: TemplateComponent[] = [
  grid("apps", "template2", "营销获客", [
    ["智能名片", "card", "card/detail"],
    ["精品海报", "poster", "poster/list"],
    ["转发助手", "transmit", "transmit/detail"],
    ["财经早报", "headline", "headline/detail"],
    ["财商Club", "education", "education/list"],
    ["保险助手", "helper", "insurance/helper/list"],
  ]),
  grid("apps", "template2", "营销统计", [
    ["营销线索", "market", "market/list"],
    ["访客记录", "alert", "market/alert/list"],
    ["营销分析", "bi", "market/bi/tab"],
    ["线索达人榜", "talent", "market/talent/list"],
  ]),
  grid("apps", "template2", "内容与服务", [
    ["财经资讯", "content", "content/list"],
    ["活动", "activity", "activity/list"],
  ]),
  grid("apps", "template2", "工作台", [
    ["咨询服务费", "fee", "consult/fee/tab"],
    ["业绩", "performance", "performance/tab"],
    ["我的团队", "team", "team/tab"],
    ["预约处理", "appoint", "appoint/list"],
    ["签约记录", "reservation", "reservation/tab"],
    ["保单查询", "insurance", "insurance/list"],
    ["资产配置", "strategy", "strategy/list"],
    ["沟通记录", "tracking", "tracking/list"],
    ["合作邀请", "invitations", "invitations/tab"],
    ["信息披露", "disclosure", "disclosure/list"],
    ["服务支持", "cs", "cs/tab"],
    ["个人中心", "profile", "profile/tab"],
  ]),
  grid("apps", "template2", "消息", [
    ["工作日历", "calendar", "calendar/tab"],
    ["会话消息", "conversation", "conversation/list"],
    ["消息通知", "message", "message/list"],
  ]),
];

/** The pages of enterprises that haven't configured their own. The five tabs of the bar are defined in `tabModel`. */
export const defaultTemplate: { constant: TemplateConstant; screen: Record<PageSection, TemplateScreen> } = {
  constant: { urlPrefix: { assets } },
  screen: {
    home: { components: home },
    studio: { components: studio },
    service: { components: service },
    college: { components: college },
    apps: { components: apps },
  },
};
