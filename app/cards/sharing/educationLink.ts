import { api, enumType } from "@/common";
import type { EducationCourse } from "@/net/records/EducationCourse";
import { shareOrigin } from "@/screen/services/shareOrigin";
import type { PendingShareContext } from "./StartedShareContext";

/** The address of the page on which customers watch an item, or find those of a topic; without an item, all there are. */
export async function educationLink(
  { id, title }: Partial<Pick<EducationCourse, "id" | "title">>,
  { user, share: starting, isFromCenter }: PendingShareContext,
): Promise<string> {
  const asking = api.passportOtherParams({ systemCode: "kro", paramCode: "IE_OPEN_SCREEN_AD" });
  const [{ data: advertisement }, share] = await Promise.all([asking, starting]);
  return share.link(enumType.SharePage.INVESTOR_TRAIN, {
    ...shareOrigin(id, enumType.shareRegisterSource.TEACH, user),
    independent: user.independent,
    title,
    cartoon: encodeURIComponent(String(advertisement ?? "")),
    fromMark: isFromCenter || undefined,
  });
}
