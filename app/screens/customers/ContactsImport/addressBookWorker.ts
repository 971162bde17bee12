import { readVcards } from "@/native/readVcards";
import type { AddressBookAnswer, AddressBookRequest } from "./AddressBook";
import { disposalData } from "./disposalData";

addEventListener("message", async ({ data, ports }: MessageEvent<AddressBookRequest>) => {
  const port = ports[0]!;
  port.postMessage(await readContacts(data));
});

async function readContacts({ chosen, known }: AddressBookRequest): Promise<AddressBookAnswer> {
  try {
    return { contacts: disposalData(chosen instanceof Blob ? await readVcards(chosen) : chosen, known) };
  } catch (error) {
    return { error: error instanceof Error ? error.message : String(error) };
  }
}
