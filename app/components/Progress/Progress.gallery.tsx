/*
 * Shows the circle on a dark background, turning and at 7%, 64% and 100%, then in the default
 * colour in two sizes.
 */
import { Progress } from "./Progress";

/**
 * The font size replaces the default one, which would be 34 * 0.3 = 10.2.
 */
const white = { size: 34, color: "#fff", thickness: 1, textStyle: { fontSize: 10 } };
const picture = { display: "flex", gap: 24, padding: 24, background: "#3d4b66" };

export default {
  课程封面上的下载进度: (
    <div style={picture}>
      <Progress.Circle {...white} indeterminate />
      <Progress.Circle {...white} progress={0.07} showsText />
      <Progress.Circle {...white} progress={0.64} showsText />
      <Progress.Circle {...white} progress={1} showsText />
    </div>
  ),
  "蓝色，不同大小": (
    <div style={{ ...picture, background: "#fff" }}>
      <Progress.Circle progress={0.35} showsText />
      <Progress.Circle progress={0.8} showsText size={64} thickness={4} />
    </div>
  ),
};
