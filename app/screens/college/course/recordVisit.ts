import { GlobalNotification } from "@/common/GlobalNotification";
import { api } from "@/net/api";
import type { WithToken } from "@/net/call";
import { invalidate } from "@/net/liveData";
import type { CoursePlayRecord, CourseVisitRecord } from "@/net/records/CourseRecord";

/** `visitEndTime` is now. */
type CourseVisit = Omit<CourseVisitRecord, "visitEndTime"> & WithToken;

/**
 * For every page of a course, when the adviser leaves it: the college's home counts its readers anew once the visit has
 * been told, and what was played before it. Without a visit, because the course never came, it does so at once.
 */
export async function recordVisit(visit?: CourseVisit, played?: CoursePlayRecord): Promise<void> {
  if (visit) {
    const { token } = visit;
    const ended = { ...visit, visitEndTime: Date.now() };
    if (played) await api.addPlayRecord({ ...played, token });
    await api.addVisitRecord(ended);
    invalidate("selectPlayRecord");
  }
  GlobalNotification.updateCollegeHomeListener();
}
