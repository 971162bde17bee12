import type { EducationCourse } from "@/net/records/EducationCourse";
import { type CourseFile, PDFView, SpeakerView, SummaryView } from "../parts/educationSections";

interface Props {
  course: EducationCourse;
  onOpenFile: (file: CourseFile) => void;
}

export interface ItemViewProps extends Props {
  /** True while `course` contains only the data that the opener has passed. */
  isLoading: boolean;
}

/** The speaker, introduction and files of an item. */
export const ItemTexts = ({ course, onOpenFile }: Props) => (
  <>
    <SpeakerView course={course} />
    <SummaryView course={course} />
    <PDFView course={course} onPress={onOpenFile} />
  </>
);
