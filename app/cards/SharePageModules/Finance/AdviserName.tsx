/*
 * Shows the adviser's picture and name. The blank avatar stands in if there is no picture address,
 * and is also the image's fallback. Without a user, the name stays empty.
 */
import { image } from "@/common";
import type { User } from "@/common/User";
import { Image } from "@/components/Image/Image";
import styles from "./AdviserName.module.css";

export function AdviserName({ user }: { user?: Pick<User, "name" | "pictureUrl"> }) {
  return (
    <div className={styles.adviser}>
      <Image
        source={user?.pictureUrl ? { uri: user.pictureUrl } : image.blank.avatar}
        fallback={image.blank.avatar}
        className={styles.picture}
      />
      <span>{user?.name}</span>
    </div>
  );
}
