/*
 * Shows the signed-in adviser's name, role and picture over a background, as one large button to
 * the settings. The factory reads the user once, when the card is created, while the review state
 * is read on each rendering.
 */
import { global, image, isInreviewEnv, oss, screenName, track } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import { RemotePicture } from "@/components/Image/RemotePicture";
import type { CardFactory } from "../../engine/CardFactory";
import { ProfileGround } from "./ProfileGround";
import styles from "./ProfileCard.module.css";

/** The signed-in adviser. This card is behind the first cards of the page, and opens the adviser's settings. */
export const ProfileCard: CardFactory = (config, page) => {
  const { name, independent, positionName, deptName, pictureUrl } = page.context.user;
  // Empty parts are left out before joining: "顾问" and "上海一部" give "顾问·上海一部", but an empty position
  // gives just "上海一部". Independent advisers have no role, and its span is then omitted.
  const role = independent ? "" : [positionName, deptName].filter(Boolean).join("·");

  const press = () => {
    track.point({ config });
    page.pushModal(screenName.USER_PROFILE);
  };

  return function Profile() {
    // Review both disables the button and hides 个人中心. The submission state only disables it, so
    // the text remains visible.
    const isInReview = isInreviewEnv();
    return (
      <BaseTouchable
        className={styles.profile}
        activeOpacity={0.9}
        disabled={isInReview || global.appUserConfig.isSubmissionState}
        onPress={press}
      >
        <ProfileGround picture={config.backgroundImage} uri={page.pictureAt(config.backgroundImage?.uri)} />
        <span className={styles.row}>
          <span className={styles.avatar}>
            <RemotePicture uri={pictureUrl ? oss.round(pictureUrl, 156) : image.profile.defaultAvatar} />
          </span>
          <span className={styles.adviser}>
            <strong>{name}</strong>
            {role && <span>{role}</span>}
          </span>
          {!isInReview && (
            <span className={styles.more}>
              个人中心
              <img src={image.studio.arrowLight} alt="" />
            </span>
          )}
        </span>
      </BaseTouchable>
    );
  };
};
