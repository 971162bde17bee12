/** The fields of a course that the college cards need. */
interface Course {
  id: number | string;
  title?: string;
  pictureUrl?: string;
  appPictureUrl?: string;
  readNum?: number;
  fabulousNum?: number;
  type?: number;
  isFabulous?: number | boolean;
  topicNums?: number;
}

export const collegeItemModel = {
  // Without a course the result is an empty object, so callers can't rely on any field being
  // there.
  toModel(course: Course | null | undefined) {
    if (!course) return {};
    // `||` also replaces empty texts: a `pictureUrl` of "" falls through to `appPictureUrl`. An
    // `isFabulous` of false becomes 0, but true stays true.
    return {
      id: course.id,
      title: course.title || "",
      avatar: course.pictureUrl || course.appPictureUrl || "",
      readNum: course.readNum || 0,
      likeNum: course.fabulousNum || 0,
      type: course.type || 0,
      isFabulous: course.isFabulous || 0,
      topicNums: course.topicNums || 0,
    };
  },
};
