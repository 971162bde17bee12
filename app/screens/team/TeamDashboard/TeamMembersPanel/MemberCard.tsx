/*
 * Turns a team member into a person panel with a shortened name, a mark for those who haven't used
 * the app, a call button and a short list of facts. The edition decides whether the target is
 * among the facts. Pressing and calling are left to the owner of the list.
 */
import { CallButton } from "@/cards/PersonPanel/CallButton";
import { PersonPanel } from "@/cards/PersonPanel/PersonPanel";
import { StringFormat, asString } from "@/common";
import { isKro } from "@/common/isKro";
import type { TeamMember } from "@/net/records/TeamMember";
import styles from "./MemberCard.module.css";

interface Props {
  member: TeamMember;
  /** Whether this is the last row, which has the rounded bottom corners of the list. */
  isLast: boolean;
  onPress: () => void;
  onCall: (mobile: string) => void;
}

const MAX_NAME_LENGTH = 15;

function shortName(name: unknown): string {
  // Spreading splits by code points, so a rare character made of two UTF-16 units isn't cut in
  // half. An empty name becomes "-".
  const characters = [...(asString(name) || "-")];
  // A name of 15 characters stays whole. One of 16 keeps its first 13, followed by "...".
  return characters.length > MAX_NAME_LENGTH ? `${characters.slice(0, MAX_NAME_LENGTH - 2).join("")}...` : characters.join("");
}

/** Shows a member and the amount that they have signed this month. */
export function MemberCard({ member, isLast, onPress, onCall }: Props) {
  const { name, mobile, pictureUrl, useApp, deptName, monthSignTarget, monthSign } = member;
  // The captions are the keys and appear in this order, with the target in the middle. Spreading
  // `false` adds nothing.
  const facts = { "所属部门：": deptName, ...(isKro() && { "签约目标：": monthSignTarget }), "签约金额：": monthSign };
  // Only an explicit 0 gets the mark, so a member without this field isn't reported as inactive.
  const mark = useApp === 0 && <span className={styles.mark}>未使用</span>;
  return (
    <div className={isLast ? `${styles.card} ${styles.last}` : styles.card}>
      <PersonPanel
        avatar={pictureUrl}
        name={shortName(name)}
        mark={mark}
        note={StringFormat.convertMobile(mobile)}
        end={<CallButton mobile={mobile} onCall={onCall} />}
        isLast={isLast}
        onPress={onPress}
      >
        <dl className={styles.facts}>
          {Object.entries(facts).map(([fact, text]) => (
            <div key={fact}>
              <dt>{fact}</dt>
              <dd>{text ?? "-"}</dd>
            </div>
          ))}
        </dl>
      </PersonPanel>
    </div>
  );
}
