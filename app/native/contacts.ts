import { chooseFile } from "./files/chooseFile";

/** A person in the phone's address book. */
export interface PhoneContact {
  familyName?: string;
  givenName?: string;
  middleName?: string;
  phoneNumbers: string[];
}

/** Available only in some browsers on phones. */
interface ContactPicker {
  select(properties: ("name" | "tel")[], options: { multiple: boolean }): Promise<{ name?: string[]; tel?: string[] }[]>;
}

const pickerOf = (browser: Navigator & { contacts?: ContactPicker }) => browser.contacts;

export const contacts = {
  /** Returns whether the browser can show the phone's address book. If it can't, `choose` asks for a file. */
  hasPicker: (): boolean => pickerOf(navigator) !== undefined,

  /**
   * Lets the adviser choose contacts in the browser's dialog or, without one, a contacts file for `readVcards`. The dialog
   * opens only after a tap. Returns undefined if the adviser cancels. Rejects if the app may not read the address book.
   */
  async choose(): Promise<PhoneContact[] | File | undefined> {
    const picker = pickerOf(navigator);
    if (!picker) return chooseFile({ accept: ".vcf,text/vcard,text/x-vcard" });
    const chosen = await picker.select(["name", "tel"], { multiple: true });
    if (chosen.length === 0) return undefined;
    return chosen.map(({ name, tel }) => ({ givenName: name?.[0] || undefined, phoneNumbers: tel ?? [] }));
  },
};
