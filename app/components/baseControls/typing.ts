import type { KeyboardEvent } from "react";

type Field = HTMLInputElement | HTMLTextAreaElement;

/** The `keyCode` of all keys that an input method handles. */
const TAKEN_BY_INPUT_METHOD = 229;

/** Returns whether the return key was pressed. Pressing it to confirm characters of an input method doesn't count. */
export function isReturn({ key, keyCode, nativeEvent }: KeyboardEvent): boolean {
  // In Safari, `isComposing` is already false for the key that ends the composition, so `keyCode` is checked, too.
  return key === "Enter" && !nativeEvent.isComposing && keyCode !== TAKEN_BY_INPUT_METHOD;
}

/** Keeps the caret in place if the parent component removes characters from the typed text. Otherwise it would jump to the end. */
export function keepCaret(field: Field): void {
  const { value: typed, selectionEnd } = field;
  if (selectionEnd === null || selectionEnd === typed.length) return;
  // React updates the text of the field after the event.
  queueMicrotask(() => {
    const caret = selectionEnd - (typed.length - field.value.length);
    if (field.value !== typed && field === document.activeElement) field.setSelectionRange(caret, caret);
  });
}

/** Returns the field that the return key focuses: the next one on the same screen or in the same dialog. */
export function findNextField(field: Element): Field | undefined {
  const place = field.closest("dialog, [data-screen]");
  const fields = [...(place?.querySelectorAll<Field>(":is(input:not([type=checkbox]), textarea):enabled:not([readonly])") ?? [])];
  return fields.slice(fields.indexOf(field as Field) + 1).find((next) => !next.closest("[inert]"));
}
