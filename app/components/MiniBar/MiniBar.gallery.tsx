/*
 * Shows a bar with two options and one with four that starts at "1".
 */
import { MiniBar } from "./MiniBar";

export default {
  两个选项: <MiniBar data={{ 0: "员工", 1: "部门" }} marginHorizontal={90} marginVertical={12} />,
  "四个选项，从第二个开始": (
    <MiniBar data={{ 0: "全部", 1: "待处理", 2: "已签约", 3: "已取消" }} value="1" marginHorizontal={12} marginVertical={12} />
  ),
};
