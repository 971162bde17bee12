import type { Unsubscribe } from "./createSignal";

export type ConnectionType = "none" | "wifi" | "cellular";

/** Available only in some browsers. */
interface NetworkInformation {
  type?: string;
}

export const network = {
  isConnected: (): boolean => navigator.onLine,

  /** An unknown connection counts as Wi-Fi, so that nobody gets an unnecessary warning about data costs. */
  async connectionType(): Promise<ConnectionType> {
    const { type } = (navigator as { connection?: NetworkInformation }).connection ?? {};
    if (!navigator.onLine || type === "none") return "none";
    return type === "cellular" ? "cellular" : "wifi";
  },

  /** Calls the listener with the current state, and again after every change. */
  onConnectionChange(listener: (isConnected: boolean) => void): Unsubscribe {
    const report = () => listener(navigator.onLine);
    window.addEventListener("online", report);
    window.addEventListener("offline", report);
    queueMicrotask(report);
    return () => {
      window.removeEventListener("online", report);
      window.removeEventListener("offline", report);
    };
  },

  /** Calls the listener whenever the phone is connected again. */
  onReconnect(listener: () => void): Unsubscribe {
    window.addEventListener("online", listener);
    return () => window.removeEventListener("online", listener);
  },
};
