import { EducationHomeItem } from "@/cards/cardLibrary";
import { image, screenName } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import { educationTarget } from "@/links/educationTarget";
import type { EducationCourse } from "@/net/records/EducationCourse";
import type { CardPage } from "../engine/CardPage";

/** Courses that the adviser can share with customers, below a banner that opens the full list. */
export function EducationBlock({ courses = [], page }: { courses?: readonly EducationCourse[]; page: CardPage }) {
  if (courses.length === 0) return null;
  const { context, pushModal, openTarget } = page;
  return (
    <section>
      <BaseTouchable aria-label="投教" onPress={() => pushModal(screenName.EDUCATION_LIST, { context })}>
        <img src={image.education.homeBanner} alt="" width="100%" height={108} style={{ display: "block", objectFit: "cover" }} />
      </BaseTouchable>
      {courses.map((course) => (
        <EducationHomeItem key={course.id} data={course} onPress={(pressed) => openTarget(educationTarget(pressed))} />
      ))}
    </section>
  );
}
