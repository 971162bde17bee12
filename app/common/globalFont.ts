let isApplied = false;

export const globalFont = {
  /** Puts a font before the app's own. The first one stays until the app is closed. */
  applyGlobal(fontFamily: string): void {
    if (isApplied) return;
    isApplied = true;
    const { body } = document;
    const families = `${JSON.stringify(fontFamily)}, ${getComputedStyle(body).fontFamily || "sans-serif"}`;
    body.style.fontFamily = families;
    body.style.setProperty("--adm-font-family", families);
  },
};
