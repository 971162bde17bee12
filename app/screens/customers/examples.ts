import type { ScreenExamples } from "@/navigation/ScreenExamples";
import { api } from "@/net/api";
import type { CustomerDetailParams } from "./CustomerDetail/CustomerDetail";

const customerPage = (id: number): CustomerDetailParams => ({ title: "客户信息", investor: { id } });

const customerForm = async (value: number) => ({ investor: (await api.getCustomerInfo({ value })).data! });

export const examples: ScreenExamples<"customers"> = {
  "investor.detail": customerPage(1001),
  "investor.detail@nameless": customerPage(1002),
  "investor.detail@idle": customerPage(1007),
  "investor.detail@longTexts": customerPage(1008),
  "investor.detail@latinName": customerPage(1009),
  "investor.invest.list": { investor: { id: 1001 } },
  "investor.invest.list@none": { investor: { id: 1007 } },
  "investor.evaluation": { customerId: 500001 },
  "investor.add@clue": { clueInfo: { wechatInfoId: "900002" } },
  "investor.channel.list": { doSetChannel: () => {} },
  "investor.edit": () => customerForm(1001),
  "investor.edit@passport": () => customerForm(1009),
  "investor.batch": { type: "Batch" },
  "investor.activity.list": { customerId: 1001, investorId: 500001 },
  "investor.business.list": { customerId: 1001 },
  "investor.insurance.list": { adviserId: 1001 },
  "investor.insurance.list@none": { adviserId: 1007 },
  "investor.bank.list": { param: { value: 1001, name: "王建国" } },
  "investor.bank.list@none": { param: { value: 1003 } },
  "investor.bank.add": { customerId: 1001, name: "王建国" },
  "investor.bank.add@modify": { editType: "modify", customerId: 1001, id: 90003 },
  "investor.attachment.category.list": { id: 1001 },
  "tracking.add": { customerId: 1001, customerName: "王建国" },
  "tracking.add@anyone": {},
  "calendar.add@update": async () => {
    const {
      customerName = "",
      reminderTypeStr: reminderTypeName = "",
      ...reminder
    } = (await api.getCalendarDetail({ value: 70001 })).data!;
    const { id, reminderType, customerId = 0, reminderDate, memo = "" } = reminder;
    return { type: "update", data: { form: { id, reminderType, customerId, reminderDate, memo }, customerName, reminderTypeName } };
  },
  "calendar.detail": { id: 70001 },
  "calendar.select": { api: false, data: [{ name: "日常沟通", value: "1" }] },
  "calendar.select@none": { api: false, data: [], empty: { title: "暂无分类" } },
  "common.investor.list": { id: 1001 },
  "common.investor.list@reservation": {
    api: api.getMyIdentifiedInvestor,
    formatData: false,
    verifyRisk: true,
    productDetail: { riskEvaluation: 1, riskValue: 16 },
  },
  "common.investor.list@plan": { api: api.searchInvested, isMultiSelect: true, assetsTemplateId: 110001 },
  "common.investor.apply.list": { activityId: "HD140001" },
};
