/*
 * Lays out a group's members as tiles with a picture and a name, followed by one more tile for
 * inviting. It keeps no state and leaves the invitation to `onAdd`.
 */
import { image } from "@/common";
import { screenPictures } from "@/common/images/screenPictures";
import { BaseTouchable } from "@/components/baseControls";
import type { ImGroupMember } from "@/net/records/ImGroup";
import { RoundPicture } from "@/uiKit";
import styles from "./MemberGrid.module.css";

/**
 * Shared by the pictures and the button, so all tiles line up. The pictures also get twice this,
 * 88, as `pixels`.
 */
const SIZE = 44;

/** The members of a group, and a button that invites others. */
export function MemberGrid({ members, onAdd }: { members: ImGroupMember[]; onAdd: () => void }) {
  // The button is the last item of the same list, so it follows the members and is there even if
  // `members` is empty.
  return (
    <ul className={styles.grid} aria-label="群成员">
      {members.map(({ id, image: picture, nick }) => (
        <li key={id} className={styles.tile}>
          <RoundPicture uri={picture} size={SIZE} pixels={SIZE * 2} blank={image.studio.im.defaultAvator} />
          <span data-lines={1}>{nick || "-"}</span>
        </li>
      ))}
      <li className={styles.tile}>
        <BaseTouchable aria-label="邀请专家" onPress={onAdd}>
          <img src={screenPictures.chat.memberAdd} alt="" width={SIZE} height={SIZE} />
        </BaseTouchable>
      </li>
    </ul>
  );
}
