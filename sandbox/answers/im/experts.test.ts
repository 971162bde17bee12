// @vitest-environment node
import { expect, it } from "vitest";
import { requestBy } from "../../platform/requestBy";
import { example } from "../../seed/examples";
import { experts } from "./experts";

const listsFor = async (adviserId: number) => {
  const { expertList, zvExpertList } = (await experts.getExpertList!({}, requestBy(adviserId))) as Record<string, { employeeId: number }[]>;
  return [expertList!, zvExpertList!].map((list) => list.map(({ employeeId }) => employeeId));
};

it("offers all experts except the adviser who loads the list, one of them in both lists", async () => {
  const both = example.expertColleague.id;
  const [own, ofPlatform] = await listsFor(example.adviser.id);
  expect(own).toContain(example.colleague.id);
  expect(own).not.toContain(example.adviser.id);
  expect(own!.filter((id) => ofPlatform!.includes(id))).toEqual([both]);
  expect((await listsFor(example.colleague.id))[0]).toContain(example.adviser.id);
  expect((await listsFor(both)).flat()).not.toContain(both);
});
