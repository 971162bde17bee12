import { autoYMDhm, image } from "@/common";
import { BaseTouchable } from "@/components/baseControls/BaseTouchable";
import { useToday } from "@/components/useToday";
import type { VisitorProfile } from "@/net/records/Visitor";
import type { VisitorTag } from "@/net/records/VisitorTag";
import { Image, RoundPicture } from "@/uiKit";
import { WeeklyChange } from "./WeeklyChange";
import styles from "./VisitorHead.module.css";

interface Props {
  profile: VisitorProfile;
  tags?: VisitorTag[];
  onEditTags: () => void;
}

/** Who the visitor is, how far they trust the adviser, and the tags that the adviser has given them. */
export function VisitorHead({ profile, tags, onEditTags }: Props) {
  useToday();
  const { avatar, nickName, sex, location, timeLastInteracted, trustRank, rankChanged } = profile;
  return (
    <section className={styles.head}>
      <div className={styles.person}>
        <RoundPicture uri={avatar} size={52} />
        <div className={styles.facts}>
          <h2 data-lines={1}>{nickName}</h2>
          <p data-lines={1}>{[sex, location].filter(Boolean).join("  ")}</p>
          <p>最近访问：{timeLastInteracted && autoYMDhm(timeLastInteracted)}</p>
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
