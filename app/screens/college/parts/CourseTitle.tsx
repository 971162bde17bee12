import styles from "./CourseTitle.module.css";

/** The title on a course's page. It is also shown alone while the rest is loading. */
export const CourseTitle = ({ title }: { title?: string }) => <h1 className={styles.title}>{title}</h1>;
