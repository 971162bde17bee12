import type { globalSearchType } from "@/common/enumType/navigation";
import type { Activity } from "./Activity";
import type { ArticleSummary } from "./Article";
import type { Course } from "./Course";
import type { Customer } from "./Customer";
import type { EducationCourse } from "./EducationCourse";
import type { LiveShow } from "./LiveShow";
import type { Service } from "./Service";

/** The type of the results for each kind of search. */
export interface Matches {
  [globalSearchType.service]: Service;
  [globalSearchType.education]: EducationCourse;
  [globalSearchType.liveshow]: LiveShow;
  [globalSearchType.activity]: Activity;
  [globalSearchType.customer]: Customer;
  [globalSearchType.news]: ArticleSummary;
  [globalSearchType.study]: Course;
}

export type SearchType = keyof Matches;

/** The first matches of one kind. */
export interface SearchSection {
  name: string;
  type: SearchType;
  data: Matches[SearchType][];
  /** True if there are more matches than the section contains. */
  hasMore: boolean;
  totalCount: number;
}
