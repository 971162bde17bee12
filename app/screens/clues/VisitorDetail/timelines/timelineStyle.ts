/** The style of a list whose rows are the steps of a timeline. */
export const timelineStyle = { flex: "1 0 auto", paddingTop: 16, background: "#fff" };
