import { image } from "@/common/image";
import styles from "./Burst.module.css";

const { bang } = image.talent;
const digits = [bang.icon0, bang.icon1, bang.icon2, bang.icon3, bang.icon4, bang.icon5, bang.icon6, bang.icon7, bang.icon8, bang.icon9];

/** Each caption shows until the number of waves exceeds `upTo`. */
const captions = [
  { upTo: 20, picture: bang.iconRewardFont },
  { upTo: 40, picture: bang.iconStriveFont },
  { upTo: 80, picture: bang.iconGoodFont },
  { upTo: Infinity, picture: bang.iconAdmireFont },
];

/** Shows the number of waves, and a caption that changes as the number grows. */
export function Cheer({ count }: { count: number }) {
  return (
    <div className={styles.cheer}>
      <span className={styles.digits}>
        {Array.from(String(count), (digit, place) => (
          <img key={place} src={digits[Number(digit)]} alt="" />
        ))}
      </span>
      <img className={styles.caption} src={captions.find(({ upTo }) => count <= upTo)?.picture} alt={`连赞${count}次`} />
    </div>
  );
}
