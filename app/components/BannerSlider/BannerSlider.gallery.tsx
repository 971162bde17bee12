/*
 * Provides gallery examples of a slider with three banners, and of a lower one whose single banner
 * stays.
 */
import { BannerSlider } from "./BannerSlider";

const banner = (title: string) => ({ title, uri: `/pictures/activity/${title}.svg` });
const banners = ["中秋客户答谢会", "四季度资产配置策略会", "家族信托一对一咨询周"].map(banner);

export default {
  首页横幅: <BannerSlider banners={banners} />,
  一条窄横幅: <BannerSlider banners={banners.slice(0, 1)} height={70} />,
};
