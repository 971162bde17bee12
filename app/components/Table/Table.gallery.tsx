/*
 * Examples of a plain table and of one with sections. The plain one takes a flat array of rows,
 * the other an array of arrays. Basic rows bring their own texts and picture, while the custom row
 * gets its content from `call`.
 */
import { image } from "@/common/image";
import { BaseTouchable } from "../baseControls/BaseTouchable";
import { CELL_TYPE, Table, TABLE_TYPE, type TableRow } from "./Table";

/**
 * Extends the row with a field of its own, which `renderItem` can then read.
 */
interface Service extends TableRow {
  phone?: string;
}

const basic = CELL_TYPE.TYPE_BASIC;
const { studio } = image;

const records: Service[] = [
  { cellType: basic, title: "我的客户", subTitle: "45位，本周新增3位", avatar: studio.list_mine_icon, arrow: true },
  { cellType: basic, title: "咨询费", subTitle: "本月应结 12,680.00元", avatar: studio.list_cost_icon, arrow: true },
  { cellType: basic, title: "团队", avatar: studio.list_team_icon, arrow: true },
];

const help: Service[] = [
  { cellType: basic, title: "服务支持", subTitle: "工作日 9:00-18:00", avatar: studio.serviceSupportListIcon },
  { cellType: CELL_TYPE.TYPE_CUSTOM, phone: "400-820-0000" },
];

/**
 * Returns undefined for a row without a phone number, so basic rows get no extra content.
 */
const call = ({ phone }: Service) =>
  phone && (
    <BaseTouchable style={{ width: "100%", padding: 14, background: "#fff", color: "var(--color-primary)", textAlign: "center" }}>
      拨打 {phone}
    </BaseTouchable>
  );

/**
 * Gives a heading to section 0 only. For section 1 it returns false, and the 12px space from
 * `renderSectionHeight` separates the groups.
 */
const head = (section: number) =>
  section === 0 && (
    <h3 style={{ margin: 0, padding: "12px 14px 8px", fontSize: 13, fontWeight: 400, color: "var(--color-sub-title)" }}>业务</h3>
  );

export default {
  普通: <Table data={records} renderItem={() => null} itemClick={() => {}} />,
  分组: (
    <Table
      type={TABLE_TYPE.TYPE_SECTION}
      data={[records.slice(0, 2), help]}
      renderItem={call}
      itemClick={() => {}}
      renderSectionView={head}
      renderSectionHeight={() => 12}
    />
  ),
};
