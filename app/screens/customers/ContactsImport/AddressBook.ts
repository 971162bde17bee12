import type { PhoneContact } from "@/native/contacts";
import { createWorkerClient } from "@/native/files/createWorkerClient";
import type { ContactEntry } from "./ContactEntry";

export interface AddressBookRequest {
  /** The contacts picked on the phone, or a contacts file. */
  chosen: PhoneContact[] | Blob;
  known: readonly ContactEntry[];
}

export type AddressBookAnswer = { contacts: ContactEntry[] } | { error: string };

/** Reads and sorts contacts in a worker. Loading the pinyin table alone would block the page for half a second. */
export class AddressBook {
  #worker: Worker | undefined;

  readonly #sendRequest = createWorkerClient<AddressBookRequest, AddressBookAnswer>(
    () => (this.#worker = new Worker(new URL("./addressBookWorker.ts", import.meta.url), { type: "module" })),
  );

  /** All contacts so far. Resolves when those that are still being read have been added. */
  #contacts: Promise<readonly ContactEntry[]> = Promise.resolve([]);

  /** Loads the pinyin table in advance, while the adviser is choosing contacts. */
  open(): void {
    this.#read([], []).catch(() => {
      // Ignored, because `add` loads the table again.
    });
  }

  /**
   * Adds the chosen contacts. Returns all contacts in order, or undefined if none of the chosen ones is new. Rejects with a
   * message for the adviser.
   */
  async add(chosen: AddressBookRequest["chosen"]): Promise<readonly ContactEntry[] | undefined> {
    const before = this.#contacts;
    const all = before.then((known) => this.#read(chosen, known));
    this.#contacts = all.catch(() => before);
    const { length } = await before;
    const contacts = await all;
    return contacts.length > length ? contacts : undefined;
  }

  #read(chosen: AddressBookRequest["chosen"], known: AddressBookRequest["known"]): Promise<ContactEntry[]> {
    return new Promise((resolve, reject) => {
      const onAnswer = (answer: AddressBookAnswer) => {
        conversation.end();
        if ("error" in answer) reject(new Error(answer.error));
        else resolve(answer.contacts);
      };
      const conversation = this.#sendRequest({ chosen, known }, onAnswer, (cause) =>
        reject(new Error("通讯录读取失败，请重试", { cause })),
      );
    });
  }

  close(): void {
    this.#worker?.terminate();
  }
}
