/** The signed-in adviser, as the server describes them. Field names are the server's, slips included. */
export interface User {
  token: string;
  id: number;
  entId: number;
  /** The id that shared links carry. */
  outId: string;
  /** The adviser's app key, Base64: signs the form posts and opens the H5 pages. */
  name1: string;
  name: string;
  mobile: string;
  email?: string;
  pictureUrl?: string;
  /** A value of `independentAdviserStatus`; some replies send it as text. */
  status: number | string;
  /** 1 once the adviser's identity is verified; some replies send it as text. */
  identifiedAuth: number | string;
  /** Yes and no come as booleans or as 1 and 0. */
  independent?: boolean | number;
  manager?: boolean | number;
  enterpirseName?: string;
  enterpirseAddress?: string;
  enterpirseLogo?: string;
  deptName?: string;
  deptCode?: string;
  positionName?: string;
  positionDesc?: string;
  shortBy?: string;
  createTime?: string;
  weChatID?: string;
  specialty?: string;
  introduction?: string;
  honors?: string;
  assetsManagement?: string;
  /** As the adviser states it on the business card. */
  customerNum?: number | string;
  /** The enterprise's own record, kept with the adviser for the business card. */
  companyData?: { address?: string };
  /** How the business card looks: a value of `MarketingPageCardStyle`. */
  style?: number | string;
  /** In place of the enterprise's address on the business card. */
  cardEnterpirseAddress?: string;
  /** The enterprise's parent company, and the address of its logo. */
  belongToName?: string;
  ispLogo?: string;
  empDeptVoList?: UserDepartment[];
}

export interface UserDepartment {
  deptName: string;
  deptCode: string;
  defaultDept: boolean | number;
  manager: boolean | number;
}

/** The signed-in adviser, with the token that calls and addresses carry. */
export interface SignedIn {
  user: User;
  token: string;
}

/** The pair that the start-up hands to every screen. Both are null while nobody is signed in. */
export interface MaybeSignedIn {
  token: string | null;
  user: User | null;
}
