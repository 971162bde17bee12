import { expect, it } from "vitest";
import { contactSections } from "./contactSections";
import { disposalData } from "./disposalData";
import { searchContacts } from "./searchContacts";

const person = (familyName: string | undefined, givenName: string | undefined, ...phoneNumbers: string[]) => ({
  familyName,
  givenName,
  phoneNumbers,
});

const contacts = disposalData([
  person("吕", "布", "138 0013-8002"),
  person("陈", "静", "+86 138 0013 8001"),
  { ...person("欧阳", "君", "13800138003"), middleName: "小" },
  person(undefined, "zoe", "13800138004"),
  person(undefined, undefined, "13800138005"),
  person(" ", " ", "13800138006"),
  person("3", "号楼", "13800138007"),
  person("陈", "静", "13800138000"),
  person("陈", "静", "13800138001"),
]);

it("lists each person with a mobile number once, by letter and within it by character code", () => {
  expect(contactSections(contacts).map(({ prefix, data }) => [prefix, ...data.map(({ name, tel }) => name + tel.slice(-1))])).toEqual([
    ["C", "陈静0", "陈静1"],
    ["L", "吕布2"],
    ["O", "欧阳小君3"],
    ["Z", "zoe4"],
    ["#", "#5", "138001380066", "3号楼7"],
  ]);
});

it("reads characters as surnames only at the beginning of a name", () => {
  const alphabets = {
    曾国强: "zengguoqiang",
    单雄: "shanxiong",
    仇英: "qiuying",
    解珍: "xiezhen",
    查良: "zhaliang",
    朴树: "piaoshu",
    区明: "ouming",
    盖天: "getian",
    尉迟恭: "yuchigong",
    王盖: "wanggai",
    张小曾: "zhangxiaoceng",
    乐乐: "lele",
  };
  const people = disposalData(Object.keys(alphabets).map((name) => person(undefined, name, "13800138001")));
  expect(Object.fromEntries(people.map(({ name, alphabet }) => [name, alphabet]))).toEqual(alphabets);
});

it.each([[[]], [["021-62345678", "13800138001"]], [["12800138001"]], [["138001380011"]], [["10086"]], [["+1 (381) 234-5678"]]])(
  "leaves out contacts whose first number isn't a mobile number: %s",
  (phoneNumbers) => expect(disposalData([person("陈", "静", ...phoneNumbers)])).toEqual([]),
);

it("adds more contacts to the known ones", () => {
  const more = disposalData([person("安", "然", "13800138009"), person("吕", "布", "13800138002")], contacts);
  expect(more).toHaveLength(contacts.length + 1);
  expect(contactSections(more)[0]).toMatchObject({ prefix: "A", data: [{ name: "安然" }] });
});

it.each([
  ["lvbu", ["吕布"]],
  ["CHEN", ["陈静", "陈静"]],
  ["cj", []],
  ["ZO", ["zoe"]],
  ["小", ["欧阳小君"]],
  ["8004", ["zoe"]],
])("finds by pinyin, name or number: %s", (key, names) => expect(searchContacts(contacts, key).map(({ name }) => name)).toEqual(names));
