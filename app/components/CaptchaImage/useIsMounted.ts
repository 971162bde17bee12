import { useEffect, useRef, type RefObject } from "react";

/** Returns a ref that is true while the component is mounted. When a reply arrives, the adviser may have gone back. */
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
