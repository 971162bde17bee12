/*
 * Shows the states of `Image` side by side: rounded corners, a picture that can't be fetched, and
 * an icon.
 */
import { image } from "@/common/image";
import { Image } from "./Image";

const row = { display: "flex", alignItems: "center", gap: 12, padding: 12, background: "#fff" };
/**
 * `Image` requests a remote picture only once its box has a width and a height.
 */
const avatar = { width: 40, height: 40 };

export default {
  访客头像: (
    <div style={row}>
      <Image source={{ uri: "/pictures/avatar/周雅琴.svg", rounded_corners: 10 }} alt="周雅琴" style={avatar} />
      <Image source={{ uri: "/pictures/avatar/陈立群.svg", rounded_corners: 20 }} alt="陈立群" style={avatar} />
      <Image source={{ uri: "/pictures/missing.jpg" }} alt="取不到的图片" style={avatar} />
      <Image source={image.icon.logo} alt="标志" style={avatar} />
    </div>
  ),
};
