import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState, type CSSProperties, type ReactNode } from "react";
import { createPortal } from "react-dom";
import { openOverlay } from "@/navigation/overlays";
import styles from "./Overlay.module.css";

const SLIDE_MS = 300;

interface Props {
  isOpen: boolean;
  /** What the back key and a tap beside the content do; nothing when it is missing. */
  onDismiss?: () => void;
  /** False: a tap beside the content does nothing. */
  closesByTap?: boolean;
  /** The content has gone. */
  onClosed?: () => void;
  /** How dark the screen beneath becomes, from 0 to 1. */
  maskOpacity?: number;
  place?: "bottom" | "top" | "center";
  /** Appears in its place; otherwise it slides in from the bottom edge. */
  fades?: boolean;
  /** How much higher than its place the content rests. */
  offset?: number;
  /** Of the box around the content. */
  style?: CSSProperties;
  role?: "alertdialog";
  /** Read out when it opens. */
  label?: string;
  children: ReactNode;
}

/**
 * Whatever lies over a screen: dialogs, sheets, pickers. Wherever in the screen it is drawn from, it covers all
 * of it, header and tab bar too; what lies beneath is out of reach until it closes.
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
    // Unless something in it has asked for the focus.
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
