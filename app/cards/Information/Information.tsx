/*
 * Renders a recommended article as a row with title, source, time and picture. The entry's content
 * is optional and read with care, while `entity` must be there, as its `realm` decides the name of
 * the source.
 */
import { convertDate, oss, asString } from "@/common";
import { byCode } from "@/common/enumType/byCode";
import { toHttps } from "@/common/toHttps";
import { BaseTouchable } from "@/components/baseControls";
import { RemotePicture } from "@/components/Image/RemotePicture";
import type { OwnerEntry } from "@/net/records/OwnerEntry";
import styles from "./Information.module.css";

interface Props {
  data: Pick<OwnerEntry, "entity" | "entry" | "timeCreated">;
  onPress: () => void;
}

/**
 * Names the source by the realm of the entry. A realm that is not listed here gives no name, and
 * the row then shows the time alone.
 */
const sources = byCode({
  ARTICLE: "首页资讯",
  HEADLINE: "财经早报",
  OWNER_CONTENT: "转发助手",
});

/**
 * Asks the picture storage for a JPEG scaled and cropped to fill 140 by 140 pixels, so that the
 * row doesn't load the full picture.
 */
const pictureRequest = "resize,m_fill,h_140,w_140,format,jpeg";

/** An article that the adviser recommends, with its source. */
export function Information({ data: { entity, entry, timeCreated }, onPress }: Props) {
  const title = asString(entry?.entity?.title);
  // Without an address nothing is sent through `toHttps` and `oss.processed`, and `RemotePicture`
  // gets the empty value itself.
  const avatar = asString(entry?.entity?.avatar);
  return (
    <BaseTouchable isRow className={styles.information} onPress={onPress}>
      <span className={styles.texts}>
        <strong data-lines={2}>{title || "-"}</strong>
        <span>{[sources[entity.realm], convertDate(timeCreated, "mmddhhmm")].filter(Boolean).join(" | ")}</span>
      </span>
      <RemotePicture uri={avatar && oss.processed(toHttps(avatar), pictureRequest)} resizeMode="contain" className={styles.picture} />
    </BaseTouchable>
  );
}
