import { api, enumType } from "@/common";
import type { User } from "@/common/User";
import type { EducationCourse } from "@/net/records/EducationCourse";
import { shareOrigin } from "@/screen/services/shareOrigin";
import type { StartedShare } from "@/screen/services/StartedShare";

export interface EducationShare {
  user: User;
  share: StartedShare;
  /** The adviser has it from the marketing centre. */
  isFromCenter?: boolean;
}

/** The address of the page on which customers watch an item, or find those of a topic; without an item, all there are. */
export async function educationLink(
  { id, title = "" }: Partial<Pick<EducationCourse, "id" | "title">>,
  { user, share, isFromCenter }: EducationShare,
): Promise<string> {
  const { data: advertisement } = await api.passportOtherParams({ systemCode: "kro", paramCode: "IE_OPEN_SCREEN_AD" });
  return share.link(enumType.SharePage.INVESTOR_TRAIN, {
    ...shareOrigin(id, enumType.shareRegisterSource.TEACH, user),
    independent: user.independent,
    title,
    cartoon: encodeURIComponent(String(advertisement ?? "")),
    ...(isFromCenter && { fromMark: true }),
  });
}
