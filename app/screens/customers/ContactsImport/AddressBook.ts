import type { PhoneContact } from "@/native/contacts";
import { workerLine } from "@/native/files/workerLine";
import type { ContactEntry } from "./ContactEntry";

export interface AddressBookRequest {
  /** From the phone's own choice, or in a contacts file. */
  chosen: PhoneContact[] | Blob;
  known: readonly ContactEntry[];
}

export type AddressBookAnswer = { contacts: ContactEntry[] } | { error: string };

/** Reads and orders contacts beside the page, which the pinyin table alone would hold up for half a second. */
export class AddressBook {
  #worker: Worker | undefined;

  readonly #ask = workerLine<AddressBookRequest, AddressBookAnswer>(
    () => (this.#worker = new Worker(new URL("./addressBookWorker.ts", import.meta.url), { type: "module" })),
  );

  /** Loads the table, so that it is there once contacts have been chosen. */
  open(): void {
    this.add([], []).catch(() => {
      // The first contacts load it again.
    });
  }

  /** Answers the known contacts and the new ones, in order. Rejects in words for the adviser. */
  add(chosen: AddressBookRequest["chosen"], known: AddressBookRequest["known"]): Promise<ContactEntry[]> {
    return new Promise((resolve, reject) => {
      const take = (answer: AddressBookAnswer) => {
        conversation.end();
        if ("error" in answer) reject(new Error(answer.error));
        else resolve(answer.contacts);
      };
      const conversation = this.#ask({ chosen, known }, take, (cause) => reject(new Error("通讯录读取失败，请重试", { cause })));
    });
  }

  close(): void {
    this.#worker?.terminate();
  }
}
