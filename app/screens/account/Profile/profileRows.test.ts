import { expect, it } from "vitest";
import type { User } from "@/common/User";
import { profileRows, type ProfilePresses } from "./profileRows";

const nothing = () => {};
const press: ProfilePresses = {
  portrait: nothing,
  mobile: nothing,
  email: nothing,
  department: nothing,
  password: nothing,
  gesture: nothing,
  message: nothing,
  version: nothing,
};

const valueOf = (name: string, user: object) =>
  profileRows(user as User, press)
    .flat()
    .find((row) => row && "name" in row && row.name === name);

it("shows the default department for each form of the server's mark, and no row without one", () => {
  const department = (defaultDept: unknown) => ({
    empDeptVoList: [
      { deptName: "上海一部", defaultDept: 0 },
      { deptName: "上海二部", defaultDept },
    ],
  });
  for (const mark of [1, "1", true]) expect(valueOf("默认部门", department(mark))).toMatchObject({ value: "上海二部" });
  for (const user of [department(0), {}]) expect(valueOf("默认部门", user)).toBeUndefined();
});
