export type ConnectionType = "none" | "wifi" | "cellular";

/** What some browsers tell of the connection; the others leave it out. */
interface NetworkInformation {
  type?: string;
}

/** How the phone reaches the network. */
export const network = {
  isConnected: (): boolean => navigator.onLine,

  /** An unknown connection counts as Wi-Fi, so that nobody is warned of costs on a guess. */
  async connectionType(): Promise<ConnectionType> {
    const { type } = (navigator as { connection?: NetworkInformation }).connection ?? {};
    if (!navigator.onLine || type === "none") return "none";
    return type === "cellular" ? "cellular" : "wifi";
  },

  /** Reports whether the phone is connected, at once and after every change. Answers how to stop. */
  onConnectionChange(listener: (isConnected: boolean) => void): () => void {
    const report = () => listener(navigator.onLine);
    window.addEventListener("online", report);
    window.addEventListener("offline", report);
    queueMicrotask(report);
    return () => {
      window.removeEventListener("online", report);
      window.removeEventListener("offline", report);
    };
  },

  /** Calls the listener whenever the phone is connected again. Answers how to stop. */
  onReconnect(listener: () => void): () => void {
    window.addEventListener("online", listener);
    return () => window.removeEventListener("online", listener);
  },
};
