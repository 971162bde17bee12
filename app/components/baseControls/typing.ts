import type { KeyboardEvent } from "react";

type Field = HTMLInputElement | HTMLTextAreaElement;

/** The code of every key that an input method takes for itself. */
const TAKEN_BY_INPUT_METHOD = 229;

/** Whether the return key was pressed for the field, and not to choose the characters that were spelt. */
export function isReturn({ key, keyCode, nativeEvent }: KeyboardEvent): boolean {
  // Safari ends the composition before it reports the key that ended it.
  return key === "Enter" && !nativeEvent.isComposing && keyCode !== TAKEN_BY_INPUT_METHOD;
}

/** Where the owner takes something out of what was typed, the caret would jump to the end of the text. */
export function keepCaret(field: Field): void {
  const { value: typed, selectionEnd } = field;
  if (selectionEnd === null || selectionEnd === typed.length) return;
  // React puts the owner's text into the field once the event is over.
  queueMicrotask(() => {
    const caret = selectionEnd - (typed.length - field.value.length);
    if (field.value !== typed && field === document.activeElement) field.setSelectionRange(caret, caret);
  });
}

/** The field that the return key leads to: the next one on the same screen, or in the same dialog. */
export function fieldAfter(field: Element): Field | undefined {
  const place = field.closest("dialog, [data-screen]");
  const fields = [...(place?.querySelectorAll<Field>(":is(input:not([type=checkbox]), textarea):enabled:not([readonly])") ?? [])];
  return fields.slice(fields.indexOf(field as Field) + 1).find((next) => !next.closest("[inert]"));
}
