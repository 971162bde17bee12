import { style } from "@/common";
import type { UserDepartment } from "@/common/User";
import { Card, HSpaceing, Screen } from "@/uiKit";
import { departmentRows } from "./departmentRows";

/** The adviser's departments. Only the back office can change which one is the default. */
export class Department extends Screen<{ empDeptVoList?: UserDepartment[] }> {
  override renderBody() {
    return (
      <>
        {HSpaceing}
        <Card type="info" data={{ data: departmentRows(this.props.empDeptVoList) }} />
        <p style={{ ...style.hint, margin: 14, lineHeight: 1.6 }}>
          由于您当前属于多个部门，新签约的业绩需要统一核算在默认部门下，如需要更换默认部门，请联系后台相关工作人员修改
        </p>
      </>
    );
  }
}
