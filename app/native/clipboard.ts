export const clipboard = {
  /** Returns an empty text if the phone denies the access. */
  async getString(): Promise<string> {
    try {
      return await navigator.clipboard.readText();
    } catch {
      return "";
    }
  },

  /** Returns whether the text was copied. */
  async setString(text: string): Promise<boolean> {
    try {
      await navigator.clipboard.writeText(text);
      return true;
    } catch {
      return copySelection(text);
    }
  },
};

/** Copies a text by selecting it. Pages without TLS have no `navigator.clipboard`. */
function copySelection(text: string): boolean {
  const field = document.createElement("textarea");
  field.value = text;
  // iPhones zoom in on fields with a smaller font.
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
