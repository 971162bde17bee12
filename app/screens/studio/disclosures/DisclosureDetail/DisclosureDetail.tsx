/*
 * Loads one disclosure and shows its time, its text and a row for each attachment that has an
 * address. `firstProperty` decides which service is asked and under which key the id is sent.
 * Pressing a row passes the address, the title and a file type to `openFile`, together with this
 * screen, which then opens the viewer. The type comes from the end of the address, by the same
 * check that chooses the thumbnail.
 */
import { api, convertDate, enumType, asArray, asString } from "@/common";
import { image } from "@/common/image";
import { BaseTouchable } from "@/components/baseControls";
import type { Id } from "@/net/records/Id";
import { openFile } from "@/screen/openFile";
import { Screen, Image } from "@/uiKit";
import { isLayoutConfigured } from "../disclosureTargets";
import { isPicture } from "./isPicture";
import styles from "./DisclosureDetail.module.css";

export interface DisclosureDetailParams {
  disclosureId: Id;
  /** The disclosure's `firstProperty`, which determines the call that loads it. */
  firstProperty?: number;
}

/**
 * Just two types are told apart here: an address that `isPicture` rejects, such as "a.docx", is
 * opened as `pdf`.
 */
const { img, pdf } = enumType.fileType;

/** Shows the text and the attachments of a disclosure. */
export class DisclosureDetail extends Screen<DisclosureDetailParams> {
  readonly #disclosure = this.requiredQuery(() => {
    const { disclosureId, firstProperty } = this.props;
    // With id 7, a `firstProperty` of 4 sends `{ no: 7 }`. If it is 1 or left out, `{ id: 7 }`
    // goes to the other service.
    return isLayoutConfigured(firstProperty)
      ? api.getNewPrdDisclosureDetail({ no: disclosureId })
      : api.getPrdDisclosureDetail({ id: disclosureId });
  });

  override renderBody() {
    const { data: disclosure } = this.#disclosure;
    // Without a loaded record there is nothing to show, and the lines below read its fields
    // directly.
    if (!disclosure) return null;
    // Entries without an address are dropped before counting, so the heading doesn't appear above
    // an empty list.
    const attachments = asArray(disclosure.attachments).filter(({ url }) => asString(url));
    return (
      <>
        <section className={styles.text}>
          <time>{convertDate(disclosure.createTime, "yyyymmddhhmm") ?? "-"}</time>
          <p>{asString(disclosure.introduction) || "-"}</p>
        </section>
        {attachments.length > 0 && (
          <section className={styles.files}>
            <h2>相关附件</h2>
            {attachments.map(({ attachmentName, url }, index) => (
              <AttachmentRow
                key={index}
                name={asString(attachmentName)}
                url={url}
                onPress={() => openFile({ fileType: isPicture(url) ? img : pdf, uri: url, title: asString(attachmentName) }, this)}
              />
            ))}
          </section>
        )}
      </>
    );
  }
}

interface AttachmentRowProps {
  name?: string;
  url: string;
  onPress: () => void;
}

const AttachmentRow = ({ name, url, onPress }: AttachmentRowProps) => (
  <BaseTouchable isRow className={styles.file} onPress={onPress}>
    <Image source={isPicture(url) ? { uri: url } : image.studio.appoint.fileTypePDF} className={styles.thumbnail} />
    <span data-lines={1}>{name || "-"}</span>
  </BaseTouchable>
);
