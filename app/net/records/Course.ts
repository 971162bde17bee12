/** A course of the college. List rows contain only the fields above the blank line. */
export interface Course {
  id: number;
  /** A value of `collegeType`: 1 article, 2 video, 3 audio, 4 topic. */
  type: number;
  title: string;
  author?: string;
  summary?: string;
  pictureUrl?: string;
  appPictureUrl?: string;
  readNum?: number;
  duration?: number;
  /** The number of courses in a topic. */
  topicNums?: number;

  /** HTML. */
  content?: string;
  pdfs?: { fileName: string; fileUrl: string }[];
  /** 1 if the course has `sections`. Otherwise it is the single file at `videoUrl`. */
  isMuti?: number;
  sections?: CourseSection[];
  videoUrl?: string;
  videoName?: string;
  enableCache?: boolean | number;
  /** 1 if the adviser has liked the course. */
  isFabulous?: number;
  fabulousNum?: number;
  /** The courses of a topic. */
  topicCourses?: TopicCourse[];
}

export interface CourseSection {
  sectionName: string;
  classes?: CourseClass[];
}

export interface CourseClass {
  id: number;
  courseId?: number;
  className: string;
  classUrl: string;
  classDuration?: number | string;
}

export interface TopicCourse {
  id: number;
  type?: number;
  title: string;
  /** In seconds. */
  duration?: number;
  /** The id of the course that the entry refers to. If missing, the entry's own `id` is used. */
  relationCourseId?: number;
  pictureUrl?: string;
  summary?: string;
  author?: string;
}

export interface CourseCategory {
  id: number;
  name: string;
  /** 0 for the recommended courses. */
  type?: number;
  parentId?: number;
  subCategorys?: CourseCategory[];
}
