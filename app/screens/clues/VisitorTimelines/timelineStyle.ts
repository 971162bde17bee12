/** Of a list whose rows are the steps of a timeline. */
export const timelineStyle = { paddingTop: 16, background: "#fff" };
