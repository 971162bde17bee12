/*
 * Opens a dialog with the picture behind a frame, and settles the promise with the answer of
 * whichever way out is taken.
 */
import { openDialog } from "../dialogs/modalDialog";
import { element } from "../element";
import type { CutOptions } from "./croppedPart";
import type { Cropping } from "./Cropping";
import "./cropDialog.css";

/** Lets the adviser move the picture behind a square frame. Returns the part in the frame, or null if they cancel. */
export function cropInDialog(cropping: Cropping, options: CutOptions): Promise<Blob | null> {
  return new Promise((resolve) => {
    // `cut` is called before this runs, so it reads the position while the picture is still shown.
    // Resolving with its promise passes a failed cut on to the caller.
    const answer = (cut: Promise<Blob> | null) => {
      removePicture();
      close();
      resolve(cut);
    };
    const frame = element("div", { className: "frame" });
    const stage = element("div", { className: "stage" }, frame);
    const choices = element(
      "div",
      { className: "choices" },
      element("button", { type: "button", textContent: "取消", onclick: () => answer(null) }),
      element("button", { type: "button", textContent: "完成", onclick: () => answer(cropping.cut(options)) }),
    );
    const close = openDialog({
      content: element("div", { className: "native-crop" }, stage, choices),
      label: "裁剪图片",
      cancel: () => answer(null),
      hasUnsavedWork: true,
    });
    // `show` fits the picture to the frame's measured size, so the frame goes into the dialog
    // first.
    const removePicture = cropping.show(frame, stage);
  });
}
