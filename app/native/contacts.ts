import { chooseFile } from "./files/chooseFile";

/** A person in the phone's address book. Parts of the name that aren't there are absent. */
export interface PhoneContact {
  familyName?: string;
  givenName?: string;
  middleName?: string;
  phoneNumbers: string[];
}

/** Only browsers on phones have it, and not all of them. */
interface ContactPicker {
  select(properties: ("name" | "tel")[], options: { multiple: boolean }): Promise<{ name?: string[]; tel?: string[] }[]>;
}

const pickerOf = (browser: Navigator & { contacts?: ContactPicker }) => browser.contacts;

export const contacts = {
  /** Whether the browser can show the phone's address book. Without that `choose` asks for a file. */
  hasPicker: (): boolean => pickerOf(navigator) !== undefined,

  /**
   * A browser hands contacts out only after a tap, and only those that the adviser chooses in its own dialog. Where it
   * has none they come as a file, for `readVcards`. Answers nothing when the adviser gives up; rejects when the app may
   * not see the address book.
   */
  async choose(): Promise<PhoneContact[] | File | undefined> {
    const picker = pickerOf(navigator);
    if (!picker) return chooseFile({ accept: ".vcf,text/vcard,text/x-vcard" });
    const chosen = await picker.select(["name", "tel"], { multiple: true });
    if (chosen.length === 0) return undefined;
    return chosen.map(({ name, tel }) => ({ givenName: name?.[0] || undefined, phoneNumbers: tel ?? [] }));
  },
};
