/** What the flags of all cards are coloured with. */
export const statusColor = { red: "#EA3A43", orange: "#FF8739", green: "#00B659", grey: "#CCCCCC" } as const;
