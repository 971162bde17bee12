import { convertDate, enumType, theme, asNumber } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import { HolyGrail } from "@/components/Card";
import type { Customer } from "@/net/records/Customer";
import { HSpaceing, Tag } from "@/uiKit";
import styles from "./Investor.module.css";

interface InvestorProps {
  data: Customer;
  /** Left out if the customer can't be opened. */
  onPress?: (customer: Customer) => void;
}

const { primary, subTitle } = theme.color;
/** Prevents the label of a figure from being cut off. On the narrowest phones, a long customer name is shortened instead. */
const wholeLabel = { minWidth: "max-content" };

/** A customer with their investments. The row includes the gap above it. */
export function Investor({ data, onPress }: InvestorProps) {
  const content = (
    <>
      <HolyGrail rightSingle data={figuresOf(data)} />
      <Times {...data} />
    </>
  );
  return (
    <>
      {HSpaceing}
      {onPress ? (
        <BaseTouchable className={styles.row} onPress={() => onPress(data)}>
          {content}
        </BaseTouchable>
      ) : (
        <div className={styles.row}>{content}</div>
      )}
    </>
  );
}

function figuresOf({ name, authStatus, riskName, signNum, signAmount }: Customer) {
  return {
    left: {
      value: authStatus === enumType.customerAuthStatus.VERIFIED ? <VerifiedName name={name} /> : name || "未实名",
      name: riskName || "未评测",
      valueStyle: { color: primary, textAlign: "left" },
      nameStyle: { color: riskName ? primary : subTitle },
      // Wide enough for a name of four characters beside the tag.
      style: { flex: 1.35 },
    },
    middle: { value: (asNumber(signNum) ?? 0).toFixed(0), name: "投资笔数（笔）", style: wholeLabel },
    right: { value: Number((asNumber(signAmount) ?? 0).toFixed(4)), name: "投资金额（万元）", style: wholeLabel },
  } as const;
}

const VerifiedName = ({ name }: { name: string }) => (
  <span className={styles.verified}>
    <span>{name}</span>
    <Tag name="已实名" />
  </span>
);

function Times({ lastCommunicationTime, createTime }: Customer) {
  if (!lastCommunicationTime && !createTime) return null;
  return (
    <div className={styles.times}>
      {lastCommunicationTime && (
        <p>
          <i className={styles.dot} />
          最近沟通 <time>{convertDate(lastCommunicationTime, "yyyymmddhhmm")}</time>
        </p>
      )}
      {createTime && (
        <p>
          <i className={styles.dot} />
          创建时间 {convertDate(createTime, "yyyymmdd")}
        </p>
      )}
    </div>
  );
}
