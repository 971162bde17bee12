let isApplied = false;

export const globalFont = {
  /** Adds a font before the app's own. Only the first call has an effect. */
  applyGlobal(fontFamily: string): void {
    if (isApplied) return;
    isApplied = true;
    const { body } = document;
    const families = `${JSON.stringify(fontFamily)}, ${getComputedStyle(body).fontFamily || "sans-serif"}`;
    body.style.fontFamily = families;
    body.style.setProperty("--adm-font-family", families);
  },
};
