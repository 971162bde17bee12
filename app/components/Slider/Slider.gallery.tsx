/*
 * Examples of the slider's two looks and of the plain control. The normal look is shown at both
 * ends of its range and at 35, to check the thumb at the edges.
 */
import { image } from "@/common/image";
import { Slider } from "./Slider";

const box = { padding: "12px 0", background: "#fff" };
/**
 * Shared by the examples, so that they differ in look and value but not in range.
 */
const ratio = { minimumValue: 0, maximumValue: 100, step: 1, "aria-label": "配置比例" };

export default {
  normal: (
    <div style={box}>
      <Slider type="normal" {...ratio} value={0} />
      <Slider type="normal" {...ratio} value={35} />
      <Slider type="normal" {...ratio} value={100} />
    </div>
  ),
  "thumbTop，带图片": (
    <div style={{ ...box, padding: "12px 24px" }}>
      <Slider type="thumbTop" {...ratio} value={60} thumbImage={image.icon.check} />
    </div>
  ),
  普通滑块: (
    <div style={box}>
      <Slider {...ratio} value={35} />
    </div>
  ),
};
