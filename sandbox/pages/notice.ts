/** The line above something that can't be bought, attended or watched any more, or not yet. */
export const notice = (text: string | undefined): string => (text ? `<p class="notice">${text}</p>` : "");
