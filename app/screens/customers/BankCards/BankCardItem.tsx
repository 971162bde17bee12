import { image, asString } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import type { BankCard } from "@/net/records/BankCard";
import { BackgroundImage } from "@/uiKit";
import styles from "./BankCardItem.module.css";

const CERTIFIED = 2;
/** The `source` of cards that only the back office can change. */
const BACK_OFFICE = 1;

/** A bank card. It can be pressed if the adviser may edit it. */
export function BankCardItem({ card, onPress }: { card: BankCard; onPress: () => void }) {
  const { bankName, cardNum, accountName, idCard, reservedMobile, status, source } = card;
  const isCertified = status === CERTIFIED;
  const canChange = !isCertified && source !== BACK_OFFICE;
  const content = (
    <BackgroundImage source={image.investor.bgBankCard} className={styles.ground} style={{ width: "100%", height: "auto" }}>
      <div className={styles.head}>
        <strong data-lines={1}>{bankName || "-"}</strong>
        {isCertified && (
          <span className={styles.certified}>
            <img src={image.investor.authentication} alt="" />
            已认证
          </span>
        )}
        {canChange && (
          <span>
            编辑
            <img src={image.investor.enter} alt="" />
          </span>
        )}
      </div>
      <div className={styles.number}>{groupDigits(cardNum)}</div>
      <div className={styles.facts}>
        <Fact name="开户名" value={accountName} />
        <Fact name="身份证号码" value={idCard} />
        {reservedMobile && <Fact name="银行卡预留手机号" value={reservedMobile} />}
      </div>
    </BackgroundImage>
  );
  if (!canChange) return <div className={styles.card}>{content}</div>;
  return (
    <BaseTouchable className={styles.card} onPress={onPress}>
      {content}
    </BaseTouchable>
  );
}

/** Puts a space after every four digits, as on the card itself. */
const groupDigits = (cardNum?: string) => asString(cardNum)?.replace(/\d{4}(?=\d)/g, "$& ");

const Fact = ({ name, value }: { name: string; value?: string }) => (
  <div>
    <small>{name}</small>
    <span>{value}</span>
  </div>
);
