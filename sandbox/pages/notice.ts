/** Returns a line for the top of a page whose content isn't available any more, or not yet. */
export const notice = (text: string | undefined): string => (text ? `<p class="notice">${text}</p>` : "");
