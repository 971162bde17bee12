/** The colours of the flags on all cards. */
export const statusColor = { red: "#EA3A43", orange: "#FF8739", green: "#00B659", grey: "#CCCCCC" } as const;
