/*
 * Shows three member counts of a department under a heading with an explanation button. The
 * heading is rendered at once, while an inner component loads the counts and handles waiting and
 * failure. A failure therefore replaces only the figures, and pressing its message loads them
 * again.
 */
import { api, image } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import type { TeamStatistics } from "@/net/records/TeamSummary";
import { useQuery } from "@/screen/useQuery";
import { ExplanationButton, FieldItem } from "@/uiKit";
import styles from "./MemberStatistics.module.css";

/**
 * Sets the order on the card, and links each field of the answer to its caption.
 */
const figures: readonly { field: keyof TeamStatistics; title: string }[] = [
  { field: "membersCount", title: "团队成员" },
  { field: "notUseAppCount", title: "未使用APP成员" },
  { field: "montAddCount", title: "本月新增成员" },
];

const explanations = [
  {
    lead: "成员说明\n",
    text: "· 团队成员：统计该部门下的全部成员数量\n· 本月增加成员：统计该部门下本月新增成员数量\n· 未使用APP成员：统计该部门下未使用过APP的成员数量",
  },
  { lead: "激活状态说明\n", text: "· 已使用：已使用过APP的成员\n· 未使用：未使用过APP的成员" },
];

/** Shows the number of a department's members, of new ones, and of those who haven't used the app yet. */
export const MemberStatistics = ({ deptCode }: { deptCode: string }) => (
  <section className={styles.card} aria-label="团队成员统计">
    <div className={styles.head}>
      <h2>团队成员统计</h2>
      <ExplanationButton icon={image.team.problem} title="团队成员统计" paragraphs={explanations} />
    </div>
    <div className={styles.figures}>
      <Figures deptCode={deptCode} />
    </div>
  </section>
);

/**
 * Asks once for all three counts. It has its own query, so the list's filters don't affect the
 * figures.
 */
function Figures({ deptCode }: { deptCode: string }) {
  const { isPending, data, error, retry } = useQuery(() => api.getTeamStatistics({ value: deptCode }));
  if (isPending) return null;
  // A count that is missing from a successful answer reads "0人".
  if (!error) return figures.map(({ field, title }) => <FieldItem key={field} data={{ upper: `${data?.[field] ?? 0}人`, under: title }} />);
  return (
    <BaseTouchable className={styles.failure} onPress={retry}>
      成员统计加载失败，点击重试
    </BaseTouchable>
  );
}
