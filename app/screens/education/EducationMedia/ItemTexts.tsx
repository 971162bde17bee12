import type { EducationCourse } from "@/net/records/EducationCourse";
import { type CourseFile, PDFView, SpeakerView, SummaryView } from "../parts/educationSections";

interface Props {
  course: EducationCourse;
  onOpenFile: (file: CourseFile) => void;
}

export interface ItemViewProps extends Props {
  /** There is only what the opener knows. */
  isLoading: boolean;
}

/** What there is to read about an item. */
export const ItemTexts = ({ course, onOpenFile }: Props) => (
  <>
    <SpeakerView course={course} />
    <SummaryView course={course} />
    <PDFView course={course} onPress={onOpenFile} />
  </>
);
