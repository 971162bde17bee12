interface Size {
  width: number;
  height: number;
}

/** Until the app has drawn its frame, the element that it will fill stands for it. */
const frame = () => document.getElementById("frame") ?? document.getElementById("app") ?? document.body;

let size: Size | undefined;
let measured: HTMLElement | undefined;
let isStale = true;

window.addEventListener("resize", () => {
  isStale = true;
});

function currentSize(): Size {
  if (!size || isStale || !measured?.isConnected || measured.id !== "frame") {
    measured = frame();
    size = settle(size, { width: measured.clientWidth || window.innerWidth, height: measured.clientHeight || window.innerHeight });
    isStale = false;
  }
  return size;
}

/** The keyboard takes height from the page while somebody types; screens keep the height they were laid out for. */
function settle(before: Size | undefined, now: Size): Size {
  const isKeyboard = before && now.width === before.width && now.height < before.height && isTyping();
  return isKeyboard ? before : now;
}

/** A page within the app has its own text fields, of which only its frame is known here. */
function isTyping(): boolean {
  const focused = document.activeElement;
  return focused instanceof HTMLElement && (focused.matches("input, textarea, iframe") || focused.isContentEditable);
}

/** The measures of the app's frame, which on a wide window is narrower than the window. */
export const display = {
  get width(): number {
    return currentSize().width;
  },

  get height(): number {
    return currentSize().height;
  },

  /** The frame begins below the phone's own bar. */
  statusBarHeight: 0,

  get pixelRatio(): number {
    return window.devicePixelRatio || 1;
  },

  /** Browsers apply the phone's font-size setting themselves, where the page lets them. */
  fontScale: 1,
};
