import { AnalysisBlockItem } from "@/cards/cardLibrary";
import type { TeamSummary } from "@/net/records/TeamSummary";
import { FigureLines } from "../parts/FigureLines";
import { customerLines, salesLines } from "./teamFigures";
import styles from "./OlderDashboard.module.css";

/** What the department has sold this month, and to whom. */
export const TeamFigures = ({ summary }: { summary?: TeamSummary }) => (
  <div className={styles.figures}>
    <AnalysisBlockItem title="销售业绩">
      <FigureLines lines={salesLines(summary)} />
    </AnalysisBlockItem>
    <AnalysisBlockItem title="我的客户团队">
      <FigureLines lines={customerLines(summary)} />
    </AnalysisBlockItem>
  </div>
);
