import type { EnrollmentRemarks } from "@/net/records/SignupRecord";
import { Card, HSpaceing, Setting } from "@/uiKit";

interface Props {
  remarks: EnrollmentRemarks;
  /** How the form calls the number of people. */
  numberName: string;
  /** The longest name; without it, of any length. */
  nameLength?: number;
  onChange: (change: EnrollmentRemarks) => void;
}

const NOTE_LENGTH = 50;

/** What the organisers of an activity should know of a customer. */
export function RemarkFields({ remarks: { remarkName, remarkNumber, signUpDes }, numberName, nameLength, onChange }: Props) {
  return (
    <>
      <Setting
        type="input"
        item={{ name: "姓名", value: remarkName, placeholder: "请输入客户姓名", maxLength: nameLength }}
        onChangeText={(text) => onChange({ remarkName: text })}
      />
      <Setting
        type="input"
        item={{ name: numberName, value: remarkNumber, placeholder: `请输入${numberName}`, keyboardType: "integer" }}
        onChangeText={(text) => onChange({ remarkNumber: text })}
      />
      {HSpaceing}
      <Card
        type="textarea"
        header={{ title: "报名说明" }}
        data={{ value: signUpDes ?? "", placeholder: "请输入报名说明" }}
        maxLength={NOTE_LENGTH}
        onChangeText={(text) => onChange({ signUpDes: text })}
      />
    </>
  );
}
