import { api, enumType } from "@/common";
import type { EducationCourse } from "@/net/records/EducationCourse";
import { shareOrigin } from "@/screen/services/shareOrigin";
import type { PendingShareContext } from "./StartedShareContext";

/** Returns the address of the page that shows customers a course or a topic, or all courses if there is no `id`. */
export async function educationLink(
  { id, title }: Partial<Pick<EducationCourse, "id" | "title">>,
  { user, share: pendingShare, isFromCenter }: PendingShareContext,
): Promise<string> {
  const [{ data: advertisement }, share] = await Promise.all([
    api.passportOtherParams({ systemCode: "kro", paramCode: "IE_OPEN_SCREEN_AD" }),
    pendingShare,
  ]);
  return share.link(enumType.SharePage.INVESTOR_TRAIN, {
    ...shareOrigin(id, enumType.shareRegisterSource.TEACH, user),
    independent: user.independent,
    title,
    cartoon: encodeURIComponent(String(advertisement ?? "")),
    fromMark: isFromCenter || undefined,
  });
}
