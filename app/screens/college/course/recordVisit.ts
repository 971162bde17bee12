import { GlobalNotification } from "@/common/GlobalNotification";
import { api } from "@/net/api";
import type { WithToken } from "@/net/call";
import type { CoursePlayRecord, CourseVisitRecord } from "@/net/records/CourseRecord";

/** The visit ends when it is recorded, so `visitEndTime` isn't passed. */
type CourseVisit = Omit<CourseVisitRecord, "visitEndTime"> & WithToken;

/**
 * Records a visit, and what was played, when the adviser leaves a course. Then updates the reader counts on the college's
 * home. If the course has never loaded, `visit` is missing, and only the counts are updated.
 */
export async function recordVisit(visit?: CourseVisit, played?: CoursePlayRecord): Promise<void> {
  if (visit) {
    const { token } = visit;
    const ended = { ...visit, visitEndTime: Date.now() };
    if (played) await api.addPlayRecord({ ...played, token });
    await api.addVisitRecord(ended);
  }
  GlobalNotification.updateCollegeHomeListener();
}
