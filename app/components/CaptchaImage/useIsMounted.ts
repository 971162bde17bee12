import { useEffect, useRef, type RefObject } from "react";

/** Returns a ref that is true while the component is mounted. Used to ignore replies that arrive after the adviser has gone back. */
export function useIsMounted(): RefObject<boolean> {
  const isMounted = useRef(false);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);
  return isMounted;
}
