import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState, type CSSProperties, type ReactNode } from "react";
import { createPortal } from "react-dom";
import { openOverlay } from "@/navigation/overlays";
import styles from "./Overlay.module.css";

const SLIDE_MS = 300;

interface Props {
  isOpen: boolean;
  /** Called for the back key and for a tap beside the content. */
  onDismiss?: () => void;
  /** If false, a tap beside the content does nothing. */
  closesByTap?: boolean;
  /** Called when the content has slid or faded out. */
  onClosed?: () => void;
  /** The opacity of the shade over the screen, from 0 to 1. */
  maskOpacity?: number;
  place?: "bottom" | "top" | "center";
  /** Fades in. By default the content slides in from the bottom edge. */
  fades?: boolean;
  /** Moves the content up by this many pixels. */
  offset?: number;
  /** The style of the box around the content. */
  style?: CSSProperties;
  role?: "alertdialog";
  /** Announced by screen readers. */
  label?: string;
  children: ReactNode;
}

/**
 * The base of dialogs, sheets and pickers. It covers the whole screen, including the header and the tab bar, wherever in the
 * screen it is rendered. The screen beneath is inert until it closes.
 */
export function Overlay(props: Props) {
  const { isOpen, onDismiss, closesByTap = true, onClosed, maskOpacity = 0.5, place = "bottom", fades, offset = 0 } = props;
  const [isDrawn, setIsDrawn] = useState(isOpen);
  if (isOpen && !isDrawn) setIsDrawn(true);
  const [layer, setLayer] = useState<Element>();
  const cover = useRef<HTMLDivElement>(null);
  const content = useRef<HTMLDialogElement>(null);

  const dismiss = useEffectEvent(() => onDismiss?.());
  const isInFront = isOpen && layer !== undefined;
  useLayoutEffect(() => {
    if (!isInFront) return undefined;
    const close = openOverlay(cover.current!, () => dismiss());
    // An autofocused field in the content keeps the focus.
    if (!content.current!.contains(document.activeElement)) content.current!.focus({ preventScroll: true });
    return close;
  }, [isInFront]);

  const end = useEffectEvent(() => {
    setIsDrawn(false);
    onClosed?.();
  });
  useEffect(() => {
    if (isOpen || !isDrawn) return undefined;
    const timer = setTimeout(() => end(), SLIDE_MS);
    return () => clearTimeout(timer);
  }, [isOpen, isDrawn]);

  if (!isDrawn) return null;
  if (!layer) return <i ref={(mark) => void (mark && setLayer(mark.closest("[data-screen]") ?? document.body))} hidden />;
  return createPortal(
    <div
      ref={cover}
      className={`${styles.cover} ${isOpen ? "" : styles.leaving}`}
      style={{ "--slide": `${SLIDE_MS}ms`, "--offset": `${offset}px` } as CSSProperties}
    >
      <div
        className={styles.mask}
        style={isOpen ? { opacity: maskOpacity } : undefined}
        onClick={() => closesByTap && onDismiss?.()}
        aria-hidden
      />
      <dialog
        ref={content}
        open
        role={props.role}
        aria-label={props.label}
        aria-modal
        tabIndex={-1}
        className={`${styles.content} ${styles[place]} ${fades ? styles.fading : ""}`}
        style={props.style}
        inert={!isOpen}
      >
        {props.children}
      </dialog>
    </div>,
    layer,
  );
}
