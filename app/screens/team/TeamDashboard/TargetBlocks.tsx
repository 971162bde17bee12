/*
 * Renders a department's monthly totals as one or two blocks. The edition decides about targets,
 * completion rates and the whole performance block, while the reserved and signed amounts appear
 * in both cases. Missing figures turn into "-" before they reach a row.
 */
import { AnalysisBlockItem } from "@/cards/cardLibrary";
import { isKro } from "@/common/isKro";
import { textOf } from "@/common/textOf";
import { untrusted } from "@/common/untrusted";
import type { TeamTargetComplete } from "@/net/records/TeamSummary";
import styles from "./TeamPerformancePanel.module.css";

/** A figure of the server's as it stands; "-" for none. */
const shown = (value: unknown) => untrusted.id(value) ?? "-";
/**
 * Tests the value before adding the unit, so 20 gives "20万元" but a missing value gives "-" and not
 * "-万元".
 */
const inWan = (value: unknown) => (untrusted.id(value) === undefined ? "-" : `${shown(value)}万元`);

/** The month's signings and performance. Only one edition has targets. */
export function TargetBlocks({ target }: { target: TeamTargetComplete }) {
  const { signTarget, signTargetRate, reservAmountStr, signAmountStr, signAmount, commissionTarget, commission, commissionRate } = target;
  // Read on each render and not stored, so a later render picks up an edition that wasn't known at
  // first.
  const hasTargets = isKro();
  // Only then the platform has added several currencies.
  const isMixed = textOf(signAmountStr)?.includes("+");
  // A signed amount with a "+", such as "100万元+20万美元", gets a note with the total in yuan: a
  // `signAmount` of 240 gives "折合人民币240万元". Without a "+" the note is false or undefined, and
  // `Row` leaves it out.
  return (
    <>
      <AnalysisBlockItem title="本月团队签约统计" titleRight={hasTargets && <Rate value={signTargetRate} />}>
        <dl className={styles.rows}>
          {hasTargets && <Row name="签约目标" value={inWan(signTarget)} />}
          <Row name="已预约金额" value={shown(reservAmountStr)} />
          <Row name="已签约金额" value={shown(signAmountStr)} note={isMixed && `折合人民币${shown(signAmount)}万元`} />
        </dl>
      </AnalysisBlockItem>
      {hasTargets && (
        <AnalysisBlockItem title="本月团队业绩统计" titleRight={<Rate value={commissionRate} />}>
          <dl className={styles.rows}>
            <Row name="业绩目标" value={inWan(commissionTarget)} />
            <Row name="已完成业绩" value={inWan(commission)} />
          </dl>
        </AnalysisBlockItem>
      )}
    </>
  );
}

/**
 * The percent sign is fixed, so a missing rate reads "-%".
 */
const Rate = ({ value }: { value?: number }) => (
  <span className={styles.rate}>
    完成率<b>{shown(value)}%</b>
  </span>
);

/**
 * `note` accepts false so that callers can pass a condition with `&&` directly.
 */
const Row = ({ name, value, note }: { name: string; value: string | number; note?: string | false }) => (
  <div>
    <dt>{name}</dt>
    <dd>
      {value}
      {note && <small>{note}</small>}
    </dd>
  </div>
);
