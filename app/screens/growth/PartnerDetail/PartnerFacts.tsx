/*
 * Shows a partner's contact details, signed amount, source and cooperation date in one card, and
 * reports presses on the amount to the caller.
 */
import { PersonPanel } from "@/cards/PersonPanel/PersonPanel";
import { convertDate } from "@/common/displayText";
import type { CooperatingAdviser } from "@/net/records/CooperatingAdviser";
import { Setting } from "@/uiKit";
import { amountBrought } from "../Invitations/amountBrought";
import styles from "./PartnerFacts.module.css";

interface Props {
  /** Known before the rest. */
  name?: string;
  partner?: CooperatingAdviser;
  onPressAmount: () => void;
}

/**
 * Until `partner` is set, the panel shows `name`, or a space if that is missing or empty, and the
 * other values stay undefined. Once it is set, its own name wins, and a missing amount appears as
 * "0万元".
 */
export const PartnerFacts = ({ name, partner, onPressAmount }: Props) => (
  <section className={styles.card}>
    <PersonPanel avatar={partner?.pictureUrl} name={partner ? partner.name : name || " "} note={partner?.mobile} />
    <Setting type="selector" item={{ name: "累计签约金额", value: partner && amountBrought(partner) }} onPress={onPressAmount} />
    <Setting item={{ name: "来源", value: partner?.sourceStr }} />
    <Setting item={{ name: "合作时间", value: convertDate(partner?.cooperationDate, "yyyymmdd") }} dividerVisible={false} />
  </section>
);
