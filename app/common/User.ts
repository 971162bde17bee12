/** The signed-in adviser. The field names are the server's, including the misspelt ones. */
export interface User {
  token: string;
  id: number;
  entId: number;
  /** The adviser's id in shared links. */
  outId: string;
  /** The adviser's app key in Base64. It signs the calls that are sent as forms, and is part of the links to the H5 pages. */
  name1: string;
  name: string;
  mobile: string;
  email?: string;
  pictureUrl?: string;
  /** A value of `independentAdviserStatus`. Some replies contain it as text. */
  status: number | string;
  /** 1 if the adviser's identity is verified. Some replies contain it as text. */
  identifiedAuth: number | string;
  /** A boolean, or 1 and 0, like `manager`. */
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
  /** The number of customers that the adviser states on the business card. */
  customerNum?: number | string;
  /** The result of `getCompanyDetail`, stored here for the business card. */
  companyData?: { address?: string };
  /** The style of the business card, a value of `MarketingPageCardStyle`. */
  style?: number | string;
  /** Replaces the enterprise's address on the business card. */
  cardEnterpirseAddress?: string;
  /** The enterprise's parent company. `ispLogo` is the address of its logo. */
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

/** The signed-in adviser, and the token for calls and links. */
export interface SignedIn {
  user: User;
  token: string;
}

/** Like `SignedIn`, but both values are null while nobody is signed in. */
export interface MaybeSignedIn {
  token: string | null;
  user: User | null;
}
