import { image } from "@/common";
import type { User } from "@/common/User";
import { RoundPicture } from "@/uiKit";
import type { MedalTier } from "../TalentBoard/medals/rankSort";
import { VisitorsPassed } from "../TalentBoard/medals/VisitorsPassed";
import styles from "./AchievementCard.module.css";

interface Props {
  tier: MedalTier;
  user: User;
  /** The enterprise's logo. Defaults to the app's. */
  logo?: string;
  /** True if the card has a mini-program code. Its place stays empty until `code` has loaded. */
  hasCode: boolean;
  /** The address of the mini-program code's picture. */
  code?: string;
}

/** The picture that is shared: the adviser, the medal, its number of visitors, and the mini-program code. */
export const AchievementCard = ({ tier, user, logo, hasCode, code }: Props) => (
  <div className={styles.card}>
    <div className={styles.achievement}>
      <div className={styles.adviser}>
        <RoundPicture uri={user.pictureUrl} size={32} pixels={64} />
        <strong data-lines={1}>{user.name}</strong>
        <img src={logo || image.icon.logo} alt="" />
      </div>
      <img className={styles.medal} src={tier.icon} alt={tier.title} />
      <VisitorsPassed visitors={tier.visitors} />
    </div>
    {hasCode && (
      <div className={styles.code}>
        {code ? <img src={code} alt="小程序码" /> : <i />}
        <span style={{ visibility: code ? undefined : "hidden" }}>长按小程序码体验精彩服务</span>
      </div>
    )}
  </div>
);
