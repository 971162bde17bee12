/*
 * Shows the pattern with the measures that `WaterMark` uses for the settings 2 and 1.
 */
import { MarkPattern } from "./MarkPattern";

const text = "林晓峰 138****8000";

export default {
  中等大小: (
    <div style={{ height: 300 }}>
      <MarkPattern text={text} fontSize={16} marginY={35} gap={90} />
    </div>
  ),
  "小字，排得密": (
    <div style={{ height: 300 }}>
      <MarkPattern text={text} fontSize={12} marginY={25} gap={70} />
    </div>
  ),
};
