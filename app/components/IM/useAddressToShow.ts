import { useEffect, useState } from "react";
import { localFiles } from "@/native/files/localFiles";

/** The address under which an element finds the picture; nothing until it is known. */
export function useAddressToShow(address: string): string | undefined {
  const [shown, setShown] = useState<{ of: string; as: string }>();
  const isLocal = address.startsWith("file:");
  useEffect(() => {
    if (!isLocal) return undefined;
    let made: string | undefined;
    let isOver = false;
    const show = (as: string) => {
      made = as;
      if (isOver) URL.revokeObjectURL(as);
      else setShown({ of: address, as });
    };
    // Of a file that is gone, the address itself shows the sign of a missing picture.
    localFiles.addressToShow(address).then(show, () => isOver || setShown({ of: address, as: address }));
    return () => {
      isOver = true;
      if (made) URL.revokeObjectURL(made);
    };
  }, [address, isLocal]);
  if (!isLocal) return address;
  return shown?.of === address ? shown.as : undefined;
}
