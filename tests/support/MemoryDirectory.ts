/** Replaces a folder of the browser's private file system, with the methods that `app/native/files/` uses. */
export class MemoryDirectory {
  readonly #folders = new Map<string, MemoryDirectory>();
  readonly #files = new Map<string, Uint8Array<ArrayBuffer>>();

  async getDirectoryHandle(name: string): Promise<MemoryDirectory> {
    const folder = this.#folders.get(name) ?? new MemoryDirectory();
    this.#folders.set(name, folder);
    return folder;
  }

  async getFileHandle(name: string, { create = false } = {}) {
    const content = () => this.#files.get(name)!;
    const resize = (size: number) => {
      const resized = new Uint8Array(size);
      resized.set(content().subarray(0, size));
      this.#files.set(name, resized);
    };
    if (create && !content()) this.#files.set(name, new Uint8Array());
    if (!content()) throw new DOMException(name, "NotFoundError");
    return {
      getFile: async () => new File([content()], name),
      createSyncAccessHandle: async () => ({
        getSize: () => content().length,
        truncate: resize,
        write(bytes: Uint8Array, { at }: { at: number }) {
          if (content().length < at + bytes.length) resize(at + bytes.length);
          content().set(bytes, at);
          return bytes.length;
        },
        flush() {},
        close() {},
      }),
    };
  }

  async removeEntry(name: string): Promise<void> {
    this.#files.delete(name);
  }
}
