import { renderHorizontal, type HorizontalProps } from "./renderHorizontal";
import { renderSimple, type SimpleCourse, type SimpleProps } from "./renderSimple";
import { renderTopic, type TopicProps } from "./renderTopic";

type CourseProps<Item extends SimpleCourse> =
  | ({ type?: "simple" } & SimpleProps<Item>)
  | ({ type: "horizontal" } & HorizontalProps)
  | ({ type: "topic" } & TopicProps);

/** Shows a course of the college as a tile, as a row of the play history, or as a row of a topic's list. */
export function Course<Item extends SimpleCourse>(props: CourseProps<Item>) {
  if (!props.type || props.type === "simple") return renderSimple(props);
  if (props.type === "horizontal") return renderHorizontal(props);
  return props.type === "topic" ? renderTopic(props) : null;
}
