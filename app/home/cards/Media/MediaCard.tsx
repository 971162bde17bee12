import { api, asArray, screenName, track } from "@/common";
import { educationTarget } from "@/links/educationTarget";
import type { EducationCourse } from "@/net/records/EducationCourse";
import type { CardFactory } from "../../engine/CardFactory";
import { CardPlaceholder } from "../../engine/CardPlaceholder";
import { useCardData } from "../../engine/useCardData";
import { CardFrame } from "../parts/CardFrame";
import { MediaRow } from "./MediaRow";
import styles from "./MediaRow.module.css";

/** How many the server sends where the page doesn't say. */
const USUAL_COUNT = 3;
const heightOf = (rows: number) => 62 + rows * 72;

/** Courses and topics for advisers to pass on. */
export const MediaCard: CardFactory = (config, { context, pushModal, follow, showLoadError }) => {
  const { title, count } = config;
  const load = () => api.investorEducationIndex({ entId: context.user.entId, limit: count });
  const openAll = () => {
    track.point({ config }, "more");
    pushModal(screenName.EDUCATION_LIST, { context, title: title?.text });
  };
  const open = (item: EducationCourse) => {
    track.point({ config, item }, "content");
    follow(educationTarget(item));
  };

  return function Media({ ref }) {
    const { data, isPending } = useCardData(ref, load, (msg) => showLoadError(msg || "投教获取失败"));
    if (isPending) return <CardPlaceholder height={heightOf(count ?? USUAL_COUNT)} />;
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
