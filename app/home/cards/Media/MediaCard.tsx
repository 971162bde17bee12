/*
 * Loads courses for the adviser's enterprise and shows them as rows under a common heading. The
 * factory binds the configuration and the page once, and the component that it returns loads
 * through useCardData and gives its ref to that hook for refreshes. Until the first reply, a
 * placeholder takes an estimated height. Presses are tracked before the target screen opens.
 */
import { api, asArray, screenName, track, image } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import { Image } from "@/components/Image/Image";
import { educationTarget } from "@/links/educationTarget";
import type { EducationCourse } from "@/net/records/EducationCourse";
import type { CardFactory } from "../../engine/CardFactory";
import { CardPlaceholder } from "../../engine/CardPlaceholder";
import { useCardData } from "../../engine/useCardData";
import { CardFrame } from "../parts/CardFrame";
import styles from "./MediaCard.module.css";

/** The number of courses that the server sends by default. */
const DEFAULT_COUNT = 3;
/**
 * Estimates the card's height before the rows are known: 3 rows give 62 + 3 * 72 = 278. Change it
 * together with the styles, or the page will jump when the courses arrive.
 */
const heightOf = (rows: number) => 62 + rows * 72;

/** Courses and topics that advisers can share with customers. */
export const MediaCard: CardFactory = (config, { context, pushModal, openTarget, showErrorToast }) => {
  const { title, count } = config;
  // Without a configured count the limit is undefined, and the server chooses the number, which
  // DEFAULT_COUNT has to match.
  const load = () => api.investorEducationIndex({ entId: context.user.entId, limit: count });
  const openAll = () => {
    track.point({ config }, "more");
    pushModal(screenName.EDUCATION_LIST, { context, title: title?.text });
  };
  const open = (item: EducationCourse) => {
    track.point({ config, item }, "content");
    openTarget(educationTarget(item));
  };

  return function Media({ ref }) {
    const { data, isPending } = useCardData(ref, load, (msg) => showErrorToast(msg || "投教获取失败"));
    if (isPending) return <CardPlaceholder height={heightOf(count ?? DEFAULT_COUNT)} />;
    // No courses means no card at all, so the heading and its 更多 button go too.
    const items = asArray(data);
    if (items.length === 0) return null;
    return (
      <CardFrame title={title?.text} onMore={openAll}>
        <div className={styles.rows} data-rows>
          {items.map((item) => (
            <MediaRow key={item.id} item={item} onPress={() => open(item)} />
          ))}
        </div>
      </CardFrame>
    );
  };
};

/** The speaker and the title of a course, and its first episode. */
function MediaRow({ item, onPress }: { item: EducationCourse; onPress: () => void }) {
  const { title, speakerAvatar, entCourseVos } = item;
  // Only the first episode is shown. Without one, the row has "-" for its title and the audio
  // icon, because any type other than "VIDEO" gets that icon.
  const episode = entCourseVos?.[0];
  return (
    <BaseTouchable className={styles.row} onPress={onPress}>
      <Image className={styles.speaker} source={speakerAvatar ? { uri: speakerAvatar } : image.education.defaultAvatar} />
      <span className={styles.title}>{title || "-"}</span>
      <img src={episode?.type === "VIDEO" ? image.education.video : image.education.audio} alt="" width={18} height={18} />
      <span className={styles.episode}>{episode?.title || "-"}</span>
    </BaseTouchable>
  );
}
