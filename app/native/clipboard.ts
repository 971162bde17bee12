/** The phone's clipboard. */
export const clipboard = {
  /** A phone that refuses counts as an empty clipboard. */
  async getString(): Promise<string> {
    try {
      return await navigator.clipboard.readText();
    } catch {
      return "";
    }
  },

  /** Answers whether the text was copied. */
  async setString(text: string): Promise<boolean> {
    try {
      await navigator.clipboard.writeText(text);
      return true;
    } catch {
      return copySelection(text);
    }
  },
};

/** The older way, for pages served without TLS: they have no clipboard of their own. */
function copySelection(text: string): boolean {
  const field = document.createElement("textarea");
  field.value = text;
  // An iPhone zooms in on fields with a smaller text.
  field.style.cssText = "position: fixed; opacity: 0; font-size: 16px";
  // While a dialog is open, nothing outside it can be selected.
  const focused = document.activeElement;
  (focused?.closest("dialog") ?? document.body).append(field);
  field.select();
  const isCopied = document.execCommand("copy");
  field.remove();
  if (focused instanceof HTMLElement) focused.focus();
  return isCopied;
}
