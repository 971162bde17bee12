import type { EducationCourse } from "@/net/records/EducationCourse";
import type { FeedItem } from "@/net/records/FeedItem";

/** An entry of the moments, with what is known of the course behind it. */
export interface FeedContent extends FeedItem {
  type?: EducationCourse["type"];
  courseId?: EducationCourse["id"];
}
