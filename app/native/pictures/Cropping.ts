import { listenForGestures } from "./cropGestures";
import { croppedPart, type CutOptions } from "./croppedPart";
import { fillFrame, moveBy, shownPart, type CropView, type Gesture, type Size } from "./cropView";
import { LARGEST_PHOTO, loadPicture } from "./loadPicture";
import "./Cropping.css";

/** A picture that the adviser crops by moving it behind a frame. */
export class Cropping {
  readonly #picture: HTMLImageElement;
  #view: CropView = { x: 0, y: 0, scale: 0 };
  /** The frame's last known size. It can't be measured while another screen covers this one. */
  #frame: Size = { width: 0, height: 0 };

  private constructor(picture: HTMLImageElement) {
    this.#picture = picture;
  }

  /** Rejects if the file isn't a picture. */
  static async load(file: Blob): Promise<Cropping> {
    const picture = await loadPicture(file);
    const size = sizeOf(picture);
    if (Math.max(size.width, size.height) <= LARGEST_PHOTO) return new Cropping(picture);
    const reduced = await croppedPart(picture, { left: 0, top: 0, ...size }, { largest: LARGEST_PHOTO, quality: 90 });
    URL.revokeObjectURL(picture.src);
    return new Cropping(await loadPicture(reduced));
  }

  /** The address of the whole picture, valid until `revoke` is called. */
  get uri(): string {
    return this.#picture.src;
  }

  revoke(): void {
    URL.revokeObjectURL(this.uri);
  }

  /**
   * Shows the picture behind the frame, which may have any shape and is in the middle of the stage. Returns a function that
   * removes the picture. When it is shown again, it has the same position.
   */
  show(frame: HTMLElement, stage = frame): () => void {
    const ending = new AbortController();
    const observer = new ResizeObserver(() => this.#fit(frame));
    stage.classList.add("native-crop-stage");
    stage.prepend(this.#picture);
    listenForGestures({ stage, frame, signal: ending.signal }, (gesture, isStep) => this.#move(gesture, isStep));
    observer.observe(frame);
    this.#fit(frame);
    return () => {
      ending.abort();
      observer.disconnect();
      this.#picture.remove();
    };
  }

  /** Returns the part of the picture in the frame. */
  cut(options: CutOptions): Promise<Blob> {
    return croppedPart(this.#picture, shownPart(this.#view, sizeOf(this.#picture), this.#frame), options);
  }

  #fit({ clientWidth: width, clientHeight: height }: HTMLElement): void {
    if (!width || !height) return;
    const growth = width / (this.#frame.width || width);
    const { x, y, scale } = this.#view;
    this.#frame = { width, height };
    this.#draw(fillFrame({ x: x * growth, y: y * growth, scale: scale * growth }, sizeOf(this.#picture), this.#frame));
  }

  #move(gesture: Gesture, isStep = false): void {
    this.#picture.style.transition = isStep ? "transform 120ms ease-out" : "none";
    this.#draw(moveBy(gesture, this.#view, sizeOf(this.#picture), this.#frame));
  }

  #draw(view: CropView): void {
    this.#view = view;
    this.#picture.style.transform = `translate(-50%, -50%) translate(${view.x}px, ${view.y}px) scale(${view.scale})`;
  }
}

const sizeOf = ({ naturalWidth: width, naturalHeight: height }: HTMLImageElement): Size => ({ width, height });
