import { asArray } from "@/common";
import { isKro } from "@/common/isKro";
import type { TeamSummary } from "@/net/records/TeamSummary";
import { FieldItem } from "@/uiKit";
import { asTextOrNumber } from "../parts/asTextOrNumber";
import { figureOf, memberChange } from "./teamFigures";
import styles from "./OlderDashboard.module.css";

interface Props {
  /** The department's. */
  name?: string;
  summary?: TeamSummary;
}

/** Which department it is, how many work there, and how many of them have reached their target. */
export const TeamHead = ({ name, summary }: Props) => (
  <>
    <section className={styles.band}>
      <h2 data-lines={2}>{name}</h2>
      <dl>
        <div>
          <dt>团队成员（人）</dt>
          <dd>{figureOf(summary, summary?.currentMember)}</dd>
        </div>
        <div>
          <dt>人员增加（较上月）</dt>
          <dd>{memberChange(summary)}</dd>
        </div>
      </dl>
    </section>
    {isKro() && <Grades groups={asArray(summary?.completes)} />}
  </>
);

/** A group that is missing leaves its place free. */
const Grades = ({ groups }: { groups: NonNullable<TeamSummary["completes"]> }) => (
  <section className={styles.grades}>
    <h3>本月业绩完成度</h3>
    <div>
      {[0, 1, 2].map((place) => (
        <FieldItem key={place} data={{ upper: asTextOrNumber(groups[place]?.count), under: asTextOrNumber(groups[place]?.key) }} />
      ))}
    </div>
  </section>
);
