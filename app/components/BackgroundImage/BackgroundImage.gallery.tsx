/*
 * Provides a gallery example with text at the bottom of a picture, in a box of fixed height.
 */
import { BackgroundImage } from "./BackgroundImage";

const look = { display: "flex", alignItems: "flex-end", width: "100%", height: 180, padding: 16, color: "#fff", fontSize: 18 };

export default {
  日历分享图: (
    <BackgroundImage source={{ uri: "/pictures/cover/秋分.svg" }} style={look}>
      秋分 · 收获的季节，也看看您的配置
    </BackgroundImage>
  ),
};
