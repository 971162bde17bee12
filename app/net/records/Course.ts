/** A course of the college. List rows hold the first half of the fields. */
export interface Course {
  id: number;
  /** A `collegeType`: 1 article, 2 video, 3 audio, 4 topic. */
  type: number;
  title: string;
  author?: string;
  summary?: string;
  pictureUrl?: string;
  appPictureUrl?: string;
  readNum?: number;
  duration?: number;

  /** HTML. */
  content?: string;
  pdfs?: { fileName: string; fileUrl: string }[];
  /** 1: the course has `sections`; otherwise it is the one file at `videoUrl`. */
  isMuti?: number;
  sections?: CourseSection[];
  videoUrl?: string;
  videoName?: string;
  enableCache?: boolean | number;
  /** 1 when the adviser has liked the course. */
  isFabulous?: number;
  fabulousNum?: number;
  /** What a topic consists of. */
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
  /** The course that the entry stands for; its own id when absent. */
  relationCourseId?: number;
  pictureUrl?: string;
  summary?: string;
  author?: string;
}

export interface CourseCategory {
  id: number;
  name: string;
  /** 0: the recommended courses. */
  type?: number;
  parentId?: number;
  subCategorys?: CourseCategory[];
}
