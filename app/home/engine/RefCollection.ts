/** Collects the refs of several components, each for as long as it is mounted. */
export class RefCollection<Handle> {
  readonly #handles = new Set<Handle>();

  readonly addRef = (handle: Handle | null): (() => void) | undefined => {
    if (!handle) return undefined;
    this.#handles.add(handle);
    return () => void this.#handles.delete(handle);
  };

  get all(): Handle[] {
    return [...this.#handles];
  }
}
