import type { EnrollmentRemarks } from "@/net/records/SignupRecord";
import { Card, HSpaceing, Setting } from "@/uiKit";

interface Props {
  remarks: EnrollmentRemarks;
  /** The label of the field for the number of participants. */
  numberName: string;
  /** The maximum length of the name. Unlimited if missing. */
  nameLength?: number;
  onChange: (change: EnrollmentRemarks) => void;
}

const NOTE_LENGTH = 50;

/** The fields for remarks to the organisers: the customer's name, the number of participants and a note. */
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
