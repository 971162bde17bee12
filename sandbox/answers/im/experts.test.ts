// @vitest-environment node
import { expect, it } from "vitest";
import { requestBy } from "../../platform/requestBy";
import { example } from "../../seed/examples";
import { experts } from "./experts";

const listsFor = async (adviserId: number) => {
  const { expertList, zvExpertList } = (await experts.getExpertList!({}, requestBy(adviserId))) as Record<string, { employeeId: number }[]>;
  return [expertList!, zvExpertList!].map((list) => list.map(({ employeeId }) => employeeId));
};

it("leaves out the adviser who loads the lists, and includes an expert of both kinds in both", async () => {
  const both = example.expertColleague.id;
  const [own, ofPlatform] = await listsFor(example.adviser.id);
  expect(own).toContain(example.colleague.id);
  expect(own).not.toContain(example.adviser.id);
  expect(own!.filter((id) => ofPlatform!.includes(id))).toEqual([both]);
  expect((await listsFor(example.colleague.id))[0]).toContain(example.adviser.id);
  expect((await listsFor(both)).flat()).not.toContain(both);
});
