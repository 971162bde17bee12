import { image, isEmpty } from "@/common";
import type { FormEntry } from "@/components/Card/FormRows";
import type { SettingEntry } from "@/components/Setting/SettingProps";
import type { MyInfo } from "@/net/calls/adviser";
import { RoundPicture } from "@/uiKit";
import { contactFields, customerNumber, profileFields, type CardField, type CardRights } from "./cardFields";

const PORTRAIT_SIZE = 40;

/** The functions that are called when a row is pressed. */
interface Presses {
  portrait: () => void;
  field: (field: CardField) => void;
}

/** Returns the rows of the editor. Fields that the adviser may not edit can't be pressed. */
export function cardRows(card: Partial<MyInfo>, rights: CardRights, press: Presses): FormEntry[] {
  const isIndependent = Boolean(card.independent);

  const rowOf = (field: CardField): SettingEntry => {
    const { name, key, needs } = field;
    const isFixed = key === "positionDesc" && isIndependent;
    const value = isFixed ? "咨询顾问" : card[key];
    const mayEdit = !isFixed && (!needs || Boolean(rights[needs]));
    return {
      ref: key,
      name,
      value: isEmpty(value) ? "未设置" : value,
      indicator: { visible: mayEdit },
      onPress: mayEdit ? () => press.field(field) : undefined,
    };
  };

  const portrait = <RoundPicture uri={card.pictureUrl} size={PORTRAIT_SIZE} pixels={PORTRAIT_SIZE * 3} />;
  const customers = { ...rowOf(customerNumber), value: undefined, icon: image.studio.serviceCustomer };
  return [
    [{ ref: "portrait", name: "头像", value: portrait, onPress: press.portrait }, ...contactFields.map(rowOf)],
    [...profileFields.map(rowOf), Boolean(card.displayCusNum) && customers],
  ];
}
