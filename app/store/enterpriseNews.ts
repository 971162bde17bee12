const listeners = new Set<() => void>();

/** Tells whenever the platform has said anew what the enterprise has switched on and which edition it runs. Answers how to stop. */
export function onEnterpriseNews(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

export function tellEnterpriseNews(): void {
  for (const listener of listeners) listener();
}
