import { useEffect, useRef, type RefObject } from "react";

/** Whether the component still shows, asked when a reply arrives: the adviser may have gone back by then. */
export function useIsMounted(): RefObject<boolean> {
  const isThere = useRef(false);
  useEffect(() => {
    isThere.current = true;
    return () => {
      isThere.current = false;
    };
  }, []);
  return isThere;
}
