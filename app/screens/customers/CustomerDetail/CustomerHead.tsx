import { convertDate } from "@/common/displayText";
import { enumType } from "@/common/enumType";
import type { Customer } from "@/net/records/Customer";
import styles from "./CustomerHead.module.css";

/** Who the customer is, and since when. */
export function CustomerHead({ customer }: { customer: Customer }) {
  const { name, authStatus, lastCommunicationTime, registerSourceStr, registerTime } = customer;
  return (
    <section className={styles.head}>
      <h2>{name || "未实名"}</h2>
      <span className={styles.badge}>{authStatus === enumType.customerAuthStatus.VERIFIED ? "已实名" : "未实名"}</span>
      <dl className={styles.facts}>
        <Fact label="最近沟通" text={convertDate(lastCommunicationTime, "yyyymmddhhmm") ?? "-"} />
        <Fact label="注册来源" text={registerSourceStr || "未注册"} />
        <Fact label="注册时间" text={convertDate(registerTime, "yyyymmdd") ?? "-"} />
      </dl>
    </section>
  );
}

const Fact = ({ label, text }: { label: string; text: string }) => (
  <div>
    <dt>{label}</dt>
    <dd>{text}</dd>
  </div>
);
