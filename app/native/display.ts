interface Size {
  width: number;
  height: number;
}

/** Returns the app's frame or, before that is rendered, the element that will contain it. */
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
    size = ignoreKeyboard(size, { width: measured.clientWidth || window.innerWidth, height: measured.clientHeight || window.innerHeight });
    isStale = false;
  }
  return size;
}

/** Ignores the height that the keyboard takes up while somebody types, so that the layout of the screens doesn't change. */
function ignoreKeyboard(before: Size | undefined, now: Size): Size {
  const isKeyboard = before && now.width === before.width && now.height < before.height && isTyping();
  return isKeyboard ? before : now;
}

/** Counts a focused iframe as typing, because the text fields in it can't be checked. */
function isTyping(): boolean {
  const focused = document.activeElement;
  return focused instanceof HTMLElement && (focused.matches("input, textarea, iframe") || focused.isContentEditable);
}

/** The size of the app's frame. In a wide window, the frame is narrower than the window. */
export const display = {
  get width(): number {
    return currentSize().width;
  },

  get height(): number {
    return currentSize().height;
  },

  /** Always 0, because the frame begins below the phone's status bar. */
  statusBarHeight: 0,

  get pixelRatio(): number {
    return window.devicePixelRatio || 1;
  },
};
