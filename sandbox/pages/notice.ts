/** A line above the content that says why it can't be bought, attended or watched. */
export const notice = (text: string | undefined): string => (text ? `<p class="notice">${text}</p>` : "");
