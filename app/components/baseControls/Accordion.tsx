/** Sections that open one below the other; their panels are its `Panel`. */
export { Collapse as Accordion } from "antd-mobile";
