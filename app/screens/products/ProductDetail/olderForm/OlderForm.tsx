/*
 * Lays out an older product as a head above tabs. The tabs are fixed except for the accounts,
 * which depend on the type; a tab without content stays in place. Files and messages go back to
 * the page through the callbacks, so nothing is loaded or opened here.
 */
import { enumType } from "@/common";
import type { FileRecord } from "@/net/records/FileRecord";
import type { Product } from "@/net/records/Product";
import { ParallaxScrollTabView, TabPage, WebView } from "@/uiKit";
import { RaiseAccount } from "../../RaiseAccount/RaiseAccount";
import { raiseRows } from "../../RaiseAccount/raiseRows";
import { Attach } from "./Attach";
import { OlderHead } from "./OlderHead";

const { P2P, PUBLIC_FUND, INSURE } = enumType.productType;

interface OlderFormProps {
  product: Product;
  openAttach: (file: FileRecord) => void;
  showToast: (text: string) => void;
}

/** A product in the older form, which is the same for all products of a type. */
export function OlderForm({ product, openAttach, showToast }: OlderFormProps) {
  const { name, categoryProperty, introduction, riskInformation, pdfs, videos, announcements, accountList } = product;
  // Lists the types without accounts, so an unknown or missing type does get the tab. A trust plan
  // matches none of the three and has five tabs, P2P has four.
  const hasAccounts = ![P2P, PUBLIC_FUND, INSURE].some((kind) => kind === categoryProperty);
  // PDFs come before videos in one list. Account rows without a value are removed before they are
  // passed on, so they are missing from the copied text too: an empty bank name leaves just the
  // account's name and number.
  return (
    <ParallaxScrollTabView renderHeaderItem={<OlderHead product={product} />}>
      <TabPage tabLabel="基本信息">
        <RichText html={introduction} />
      </TabPage>
      <TabPage tabLabel="风险揭示">
        <RichText html={riskInformation} />
      </TabPage>
      <TabPage tabLabel="附件">
        <Attach data={[...(pdfs ?? []), ...(videos ?? [])]} openAttach={openAttach} />
      </TabPage>
      {hasAccounts && (
        <TabPage tabLabel="募集账号">
          {accountList?.map((account, index) => (
            <RaiseAccount key={index} rows={raiseRows(account).filter(({ value }) => value)} productName={name} showToast={showToast} />
          ))}
        </TabPage>
      )}
      <TabPage tabLabel="公告">
        <Attach data={announcements ?? []} openAttach={openAttach} />
      </TabPage>
    </ParallaxScrollTabView>
  );
}

/** Ignores touches, so that a swipe on the text scrolls the page or changes the tab. */
const RichText = ({ html }: { html?: string }) => (
  <div style={{ pointerEvents: "none" }}>
    <WebView data={{ content: html }} scrollEnabled={false} />
  </div>
);
