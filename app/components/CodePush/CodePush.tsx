import { useEffect, useEffectEvent } from "react";
import { hotUpdate, type SyncStatus } from "@/native/build/hotUpdate";
import { network } from "@/native/network";

interface CodePushProps {
  codePushStatusDidChange: (status: SyncStatus) => void;
  codePushDownloadDidProgress: (progress: { receivedBytes: number; totalBytes: number }) => void;
}

/** Checks for a new build of the app once, as soon as the phone is online. */
export function CodePush({ codePushStatusDidChange, codePushDownloadDidProgress }: CodePushProps) {
  const sync = useEffectEvent(() => hotUpdate.sync({ onStatus: codePushStatusDidChange, onProgress: codePushDownloadDidProgress }));
  useEffect(() => {
    const stop = network.onConnectionChange((isConnected) => {
      if (!isConnected) return;
      stop();
      void sync();
    });
    return stop;
  }, []);
  return null;
}
