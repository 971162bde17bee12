import { image } from "@/common";
import { Image } from "@/uiKit";
import styles from "./VisitorHead.module.css";

/** How the trust has changed against the week before. No change counts as a rise. */
export function WeeklyChange({ change }: { change?: number | null }) {
  if (change === undefined || Number.isNaN(Number(change))) return null;
  const isRise = Number(change) >= 0;
  return (
    <figure className={`${styles.change} ${isRise ? styles.up : styles.down}`}>
      <b>
        {Math.abs(Number(change))}
        <Image source={isRise ? image.leads.upIcon : image.leads.downIcon} alt={isRise ? "上升" : "下降"} />
      </b>
      <figcaption>较上周</figcaption>
    </figure>
  );
}
