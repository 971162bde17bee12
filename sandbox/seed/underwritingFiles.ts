import { enumType } from "@/common/enumType";
import { example, firstId } from "./examples";
import { pictureOf } from "./pictureOf";

/** A file that an underwriter has received for the reservation of an insurance. */
export interface UnderwritingFile {
  id: number;
  /** The reservation's `serviceId`. */
  reservationId: number;
  /** A value of `insUploadCategory`. */
  category: string;
  name: string;
  path: string;
}

const { POLICY_FILE_HEALTH_REPORT } = enumType.reservationType.insUploadCategory;

export const seedUnderwritingFiles = (): UnderwritingFile[] =>
  ["体检报告首页", "体检报告结论页"].map((name, index) => ({
    id: firstId.underwritingFile + index,
    reservationId: example.underwrittenInsurance.id,
    category: POLICY_FILE_HEALTH_REPORT,
    name: `${name}.jpg`,
    path: pictureOf("cover", name),
  }));
