/*
 * Provides a gallery example of a statistics block that has a button with an explanation to the
 * right of its title.
 */
import { image } from "@/common/image";
import { ExplanationButton } from "../Explanation/ExplanationButton";
import { AnalysisBlockItem } from "./AnalysisBlockItem";

const explanation = <ExplanationButton icon={image.leads.analysisIconQuestion} title="投资偏好" paragraphs={["预测结果仅供参考。"]} />;

export default {
  带说明的统计: (
    <AnalysisBlockItem title="投资偏好" titleRight={explanation}>
      <p style={{ margin: 15 }}>固定收益、养老规划</p>
    </AnalysisBlockItem>
  ),
};
