import { expect, it, vi } from "vitest";
import { AddressBook, type AddressBookRequest } from "./AddressBook";
import { disposalData } from "./disposalData";

it("adds contacts to those that are still being read", async () => {
  vi.stubGlobal(
    "Worker",
    class {
      addEventListener() {}
      async postMessage({ chosen, known }: AddressBookRequest, [port]: [MessagePort]) {
        const answer = chosen instanceof Blob ? { error: "文件无法读取" } : { contacts: disposalData(chosen, known) };
        port.postMessage(answer);
      }
    },
  );
  const book = new AddressBook();
  const person = (givenName: string, number: string) => [{ givenName, phoneNumbers: [number] }];
  const [wang, broken, li, again] = await Promise.allSettled([
    book.add(person("王建国", "13800138000")),
    book.add(new Blob()),
    book.add(person("李梅", "13900139000")),
    book.add(person("李梅", "13900139000")),
  ]);
  expect(wang).toMatchObject({ value: [{ name: "王建国" }] });
  expect(broken).toMatchObject({ reason: { message: "文件无法读取" } });
  expect(li).toMatchObject({ value: [{ name: "李梅" }, { name: "王建国" }] });
  expect(again).toMatchObject({ status: "fulfilled", value: undefined });
});
