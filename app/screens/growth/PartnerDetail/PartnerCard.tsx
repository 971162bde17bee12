import type { ReactNode } from "react";
import { PersonPanel } from "@/cards/PersonPanel/PersonPanel";
import type { CooperatingAdviser } from "@/net/records/CooperatingAdviser";
import { Setting } from "@/uiKit";
import { signAmountText } from "../Invitations/signAmountText";
import styles from "./PartnerCard.module.css";

interface Props {
  /** Shown until `partner` has loaded. */
  name?: string;
  partner?: CooperatingAdviser;
  onPressAmount: () => void;
  children: ReactNode;
}

/** Aligns the panel with the rows below, whose margins are 2 px narrower. */
const inset = { margin: "0 -2px" };

/** The contact details of a partner, and the total amount that their customers have signed. */
export const PartnerCard = ({ name, partner, onPressAmount, children }: Props) => (
  <section className={styles.card}>
    <PersonPanel style={inset} avatar={partner?.pictureUrl} name={partner ? partner.name : name || " "} note={partner?.mobile} />
    <Setting type="selector" item={{ name: "累计签约金额", value: partner && signAmountText(partner) }} onPress={onPressAmount} />
    {children}
  </section>
);
