/*
 * Merges an adviser, the enterprise and figures worked out from the current state into one flat
 * record. Nothing is stored, so each call reflects the latest changes to the adviser and the
 * customers.
 */
import { enumType } from "@/common/enumType";
import type { User } from "@/common/User";
import type { RequestContext } from "../../platform/RequestContext";
import type { Adviser } from "../../seed/advisers";
import { pictureOf } from "../../seed/pictureOf";
import { customersOf } from "../../selectors/customers";
import { departmentOf } from "../../selectors/departments";

/** Returns the adviser's record for the sign-in and the profile. */
export function userRecord(adviser: Adviser, token: string, request: RequestContext): User {
  const { state, enterprise } = request;
  const { parentCompany } = enterprise;
  // Keeps the order of the state's list, not of the adviser's codes. A code that the state doesn't
  // know drops out silently.
  const departments = state.departments.filter(({ code }) => adviser.departments.includes(code));
  // May be undefined. Then deptName and deptCode stay undefined, and no entry in empDeptVoList is
  // marked as the default.
  const defaultDepartment = departmentOf(state, adviser);
  // The order of fields matters: ...adviser.card follows the defaults, so a saved customerNum of
  // "260" wins over the counted customers. A saved null wins, too, and doesn't bring the default
  // back.
  return {
    token,
    name1: Buffer.from(adviser.appKey).toString("base64"),
    id: adviser.id,
    entId: enterprise.id,
    outId: adviser.outId,
    name: adviser.name,
    mobile: adviser.mobile,
    email: adviser.email,
    pictureUrl: request.picture(adviser.picture),
    status: adviser.status,
    identifiedAuth: adviser.identified ? 1 : 0,
    independent: adviser.independent,
    manager: adviser.manages.length > 0,
    enterpirseName: enterprise.fullName,
    enterpirseAddress: enterprise.address,
    enterpirseLogo: request.picture(pictureOf("logo", enterprise.shortBy)),
    belongToName: parentCompany,
    ispLogo: parentCompany && request.picture(pictureOf("logo", parentCompany)),
    style: adviser.cardStyle ?? enumType.MarketingPageCardStyle.Business,
    shortBy: enterprise.shortBy,
    deptName: defaultDepartment?.name,
    deptCode: defaultDepartment?.code,
    positionName: adviser.position,
    positionDesc: adviser.position,
    customerNum: customersOf(state, adviser.id).length,
    ...adviser.card,
    empDeptVoList: departments.map(({ code, name }) => ({
      deptName: name,
      deptCode: code,
      defaultDept: code === defaultDepartment?.code,
      manager: adviser.manages.includes(code),
    })),
  };
}
