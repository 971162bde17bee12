/*
 * Draws the top of the visitor page: the person's facts, the trust figure with its weekly change,
 * and a row of tags with a button to edit them. It loads nothing and holds no data. The page
 * passes a profile that may still be incomplete, so each value has to cope with being absent.
 */
import { autoYMDhm, image } from "@/common";
import { BaseTouchable } from "@/components/baseControls/BaseTouchable";
import { useToday } from "@/components/useToday";
import type { VisitorProfile } from "@/net/records/Visitor";
import type { VisitorTag } from "@/net/records/VisitorTag";
import { Image, RoundPicture } from "@/uiKit";
import styles from "./VisitorHead.module.css";

interface Props {
  profile: VisitorProfile;
  /**
   * Undefined until the tags have loaded, which leaves the row empty but keeps the button.
   */
  tags?: VisitorTag[];
  onEditTags: () => void;
}

/** The visitor's profile, their trust in the adviser, and their tags. */
export function VisitorHead({ profile, tags, onEditTags }: Props) {
  useToday();
  const { avatar, nickName, sex, location, timeLastInteracted, trustRank, rankChanged } = profile;
  // `filter` drops a missing sex or location before joining, so that one alone has no stray
  // spaces. A missing visit time leaves just its label, and a missing trust counts as 0.
  return (
    <section className={styles.head}>
      <div className={styles.person}>
        <RoundPicture uri={avatar} size={52} />
        <div className={styles.facts}>
          <h2 data-lines={1}>{nickName}</h2>
          <p data-lines={1}>{[sex, location].filter(Boolean).join("  ")}</p>
          <p data-lines={1}>最近访问：{timeLastInteracted && autoYMDhm(timeLastInteracted)}</p>
        </div>
        <figure className={styles.trust}>
          <b>{trustRank ?? 0}</b>
          <figcaption>AI信任度</figcaption>
        </figure>
        <WeeklyChange change={rankChanged} />
      </div>
      <h3>个人标签</h3>
      <div className={styles.tags}>
        <ul aria-label="个人标签" data-scroll-x>
          {tags?.map(({ id, name }) => (
            <li key={id}>{name}</li>
          ))}
        </ul>
        <BaseTouchable aria-label="添加标签" className={styles.add} onPress={onEditTags}>
          <Image source={image.leads.tagAddIcon} />
        </BaseTouchable>
      </div>
    </section>
  );
}

/** The change in trust since the previous week. A change of 0 is shown as a rise. */
function WeeklyChange({ change }: { change?: number | null }) {
  // Undefined means that there is no figure to show, and text that isn't a number is treated
  // alike. Null gets past both tests, because `Number(null)` is 0, and is shown as 0 with a rise.
  if (change === undefined || Number.isNaN(Number(change))) return null;
  // The sign is expressed by colour and icon alone, as the number is shown without it: -3 becomes
  // "3" with the icon "下降".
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
