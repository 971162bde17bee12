import styles from "./CourseTitle.module.css";

/** Of a course's page: whoever opens that knows the title, so it can stand there before the rest. */
export const CourseTitle = ({ title }: { title?: string }) => <h1 className={styles.title}>{title}</h1>;
