/*
 * Examples of the pager, one that turns by itself with the default dots and one with dashes as its
 * dots. Both show the same banners and take their height of 130.
 */
import { Swiper } from "./Swiper";

const banners = [
  ["秋季客户沙龙", "10月18日 · 静安嘉里中心", "#dfe9ff"],
  ["养老规划公开课", "每周三 19:30 直播", "#ffe9d2"],
].map(([title, text, background]) => (
  <div key={title} style={{ height: 130, padding: 24, background, color: "#333" }}>
    <b style={{ fontSize: 20 }}>{title}</b>
    <p style={{ margin: "8px 0 0" }}>{text}</p>
  </div>
));

/**
 * Draws a dash whose opacity is all that sets the active one (0.6) apart from the others (0.15).
 */
const dash = (opacity: number) => <i style={{ width: 14, height: 3, borderRadius: 2, background: `rgb(0 0 0 / ${opacity})` }} />;

export default {
  自动翻页: (
    <Swiper autoplay height={130}>
      {banners}
    </Swiper>
  ),
  自定圆点: (
    <Swiper height={130} dot={dash(0.15)} activeDot={dash(0.6)} paginationStyle={{ bottom: 14 }}>
      {banners}
    </Swiper>
  ),
};
