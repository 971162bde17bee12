import { CascadePickerView } from "antd-mobile";
import { useState } from "react";
import { areaJson } from "@/common";
import { WheelSheet } from "@/components/baseControls";
import { Overlay } from "@/components/Overlay/Overlay";
import type { CustomerForm } from "@/net/records/Customer";

/** The wheels' entries: provinces, and the cities of each. */
const areaOptions = areaJson.map(({ name, code, citys }) => ({
  label: name,
  value: code,
  children: citys.map((city) => ({ label: city.name, value: city.code })),
}));

interface AreaPickerProps {
  isOpen: boolean;
  /** The codes of the province and the city, if they are known. */
  area: (string | null | undefined)[];
  onConfirm: (fields: CustomerForm) => void;
  onCancel: () => void;
}

export function AreaPicker({ isOpen, ...wheels }: AreaPickerProps) {
  return (
    <Overlay isOpen={isOpen} label="所在地区" onDismiss={wheels.onCancel}>
      <Wheels {...wheels} />
    </Overlay>
  );
}

/** A separate component, so that an unconfirmed area is forgotten when the picker closes. */
function Wheels({ area, onConfirm, onCancel }: Omit<AreaPickerProps, "isOpen">) {
  const [codes, setCodes] = useState<(string | number | null)[]>(() => area.map((code) => code ?? null));
  return (
    <WheelSheet onCancel={onCancel} onConfirm={() => onConfirm(areaFields(codes))}>
      <CascadePickerView options={areaOptions} value={codes} onChange={setCodes} />
    </WheelSheet>
  );
}

/** Returns the fields of a customer's area. Uses the first entry of a wheel that hasn't been turned. */
function areaFields([provinceCode, cityCode]: readonly unknown[]): CustomerForm {
  const province = areaJson.find(({ code }) => code === provinceCode) ?? areaJson[0]!;
  const city = province.citys.find(({ code }) => code === cityCode) ?? province.citys[0]!;
  return { province: province.code, city: city.code, areaStr: `${province.name} ${city.name}` };
}
