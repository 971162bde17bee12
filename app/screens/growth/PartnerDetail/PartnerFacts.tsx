import { convertDate } from "@/common/displayText";
import type { CooperatingAdviser } from "@/net/records/CooperatingAdviser";
import { RoundPicture, Setting } from "@/uiKit";
import { amountBrought } from "../Invitations/amountBrought";
import styles from "./PartnerFacts.module.css";

interface Props {
  /** Known before the rest. */
  name?: string;
  partner?: CooperatingAdviser;
  onPressAmount: () => void;
}

export const PartnerFacts = ({ name, partner, onPressAmount }: Props) => (
  <section className={styles.card}>
    <div className={styles.head}>
      <RoundPicture uri={partner?.pictureUrl} size={44} pixels={88} />
      <div>
        <h2 data-lines={1}>{partner ? partner.name || "-" : name}</h2>
        <p>{partner?.mobile}</p>
      </div>
    </div>
    <Setting type="selector" item={{ name: "累计签约金额", value: partner && amountBrought(partner) }} onPress={onPressAmount} />
    <Setting item={{ name: "来源", value: partner?.sourceStr }} />
    <Setting item={{ name: "合作时间", value: convertDate(partner?.cooperationDate, "yyyymmdd") }} dividerVisible={false} />
  </section>
);
