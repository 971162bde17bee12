import { createSignal } from "@/native/createSignal";

const retry = createSignal();

/** Calls the listener whenever data that couldn't be loaded may be available now. */
export const onRetryAll = retry.subscribe;

/** Loads everything again that couldn't be loaded. Called when the network is back, and when the adviser retries something. */
export function retryAll(): void {
  retry.emit();
  // A failed image loads again when its `src` is set once more. `RemotePicture` removes failed images, so it uses `onRetryAll` instead.
  for (const picture of document.querySelectorAll("img")) {
    const address = picture.getAttribute("src");
    if (address && picture.complete && picture.naturalWidth === 0) picture.setAttribute("src", address);
  }
}
