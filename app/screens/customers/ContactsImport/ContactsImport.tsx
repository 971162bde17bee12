import { startTransition } from "react";
import { api, image, storage } from "@/common";
import type { MaybeSignedIn } from "@/common/User";
import { EmptyView } from "@/components/EmptyView/EmptyView";
import { contacts } from "@/native/contacts";
import { withFallbackMessage } from "@/net/withMessage";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { Screen } from "@/uiKit";
import { AddressBook } from "./AddressBook";
import { type ContactEntry, withoutContact } from "./ContactEntry";
import { ContactList } from "./ContactList";
import { ContactsHead } from "./ContactsHead";
import { searchContacts } from "./searchContacts";
import { SearchResults } from "./SearchResults";
import { SelectedContacts } from "./SelectedContacts";
import styles from "./ContactsImport.module.css";

export interface ContactsImportParams extends Partial<MaybeSignedIn> {
  /** Each type has its own search history. */
  type: string;
  onAdded?: () => void;
}

interface ContactsImportState {
  /** All contacts read so far, sorted by name. */
  contacts: readonly ContactEntry[];
  /** The contact selected last comes first. */
  selectedContacts: readonly ContactEntry[];
  showCancle: boolean;
  /** The search text. */
  key: string;
  searchResultContacts: readonly ContactEntry[];
  /** The first results of the last successful search, shown while `key` is empty. */
  cachedSearchResultContacts: readonly ContactEntry[];
}

const MAX_HISTORY_LENGTH = 5;

/** The texts for phones that can pick contacts, and for those that need a contacts file. */
const texts = {
  picker: { hint: "可从手机通讯录导入客户", action: "选择联系人" },
  file: { hint: "请先从手机通讯录导出 .vcf 文件，再在这里导入", action: "选择文件" },
};

/** Adds customers from the phone's address book. Only the selected contacts are sent to the server. */
export class ContactsImport extends Screen<ContactsImportParams, ContactsImportState> {
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false };

  readonly #addressBook = new AddressBook();
  readonly #historyKey = `${this.signedIn.user.id}${this.props.type}`;
  #wasRefused = false;

  constructor(props: ContactsImport["props"]) {
    super(props);
    this.state = {
      ...this.state,
      contacts: [],
      selectedContacts: [],
      showCancle: false,
      key: "",
      searchResultContacts: [],
      cachedSearchResultContacts: [],
    };
  }

  override componentDidMount(): void {
    super.componentDidMount();
    this.#addressBook.open();
    this.onUnmount(() => this.#addressBook.close());
    void this.#readHistory();
  }

  async #readHistory(): Promise<void> {
    this.setState({ cachedSearchResultContacts: (await storage.get<ContactEntry[]>(this.#historyKey)) ?? [] });
  }

  readonly #chooseContacts = async () => {
    const chosen = await contacts.choose().catch(() => this.#showAccessDenied());
    if (!chosen) return;
    try {
      const all = await this.withLoadingView(() => this.#addressBook.add(chosen));
      // A transition keeps the screen responsive, because slow phones need long to render thousands of contacts.
      if (all) startTransition(() => this.setState({ contacts: all }));
      else this.showToast("所选联系人中没有新的手机号码");
    } catch (error) {
      this.showToast(error instanceof Error ? error.message : "");
    }
  };

  /** After a second refusal the phone no longer asks for permission, so the message refers to its settings. */
  #showAccessDenied(): undefined {
    this.showAlertOnlyOK(this.#wasRefused ? "无法访问通讯，请在设置中允许程序访问通讯录" : "获取访问通讯录权限失败");
    this.#wasRefused = true;
  }

  readonly onSelectContact = (contact: ContactEntry): void =>
    this.setState(({ selectedContacts }) => {
      const others = withoutContact(selectedContacts, contact);
      return { selectedContacts: others.length < selectedContacts.length ? others : [contact, ...others] };
    });

  readonly searchContacts = (key: string): void => {
    const found = key ? searchContacts(this.state.contacts, key) : [];
    this.setState({ key, searchResultContacts: found });
    if (found.length > 0) void this.#saveHistory(found.slice(0, MAX_HISTORY_LENGTH));
  };

  async #saveHistory(cachedSearchResultContacts: ContactEntry[]): Promise<void> {
    this.setState({ cachedSearchResultContacts });
    await storage.trySave(this.#historyKey, cachedSearchResultContacts);
  }

  readonly #clearHistory = () => {
    const clear = () => {
      void storage.delete(this.#historyKey);
      this.setState({ cachedSearchResultContacts: [] });
    };
    this.showAlert("确定要清楚历史记录吗?", clear, true);
  };

  readonly addInvestor = this.submitOnce(async () => {
    const customers = this.state.selectedContacts.map(({ name, tel }) => ({ name, mobile: tel }));
    const { success } = await this.callServer(withFallbackMessage(api.customerImport, "添加客户失败"), { customers });
    if (!success) return false;
    this.props.onAdded?.();
    this.showToast(`成功导入${customers.length}个客户`);
    this.later(800, () => this.back());
    return true;
  });

  override renderHeader() {
    const { length } = this.state.selectedContacts;
    return this.headerWith({
      rightTitle: length > 0 ? `确定(${length})` : "确定",
      rightState: length > 0,
      onPressRight: () => void this.addInvestor(),
    });
  }

  override renderBody() {
    const { contacts: all, selectedContacts, showCancle, key, searchResultContacts, cachedSearchResultContacts } = this.state;
    const { hint, action } = contacts.hasPicker() ? texts.picker : texts.file;
    if (all.length === 0) {
      const choose = () => void this.#chooseContacts();
      return <EmptyView source={image.blank.investor} title={hint} action={action} onPress={choose} />;
    }
    const choice = { selected: selectedContacts, onSelect: this.onSelectContact };
    return (
      <>
        <ContactsHead
          text={key}
          isSearching={showCancle}
          onSearch={() => this.setState({ showCancle: true })}
          onChangeText={this.searchContacts}
          onCancel={() => this.setState({ showCancle: false, key: "" })}
          chooseMoreText={action}
          onChooseMore={() => void this.#chooseContacts()}
        />
        <div className={styles.lists}>
          <ContactList {...choice} contacts={all} isHidden={showCancle} />
          {showCancle && (
            <SearchResults
              // Each search begins at the top of its results.
              key={key}
              {...choice}
              contacts={key ? searchResultContacts : cachedSearchResultContacts}
              isHistory={key === ""}
              onClear={this.#clearHistory}
            />
          )}
        </div>
        {selectedContacts.length > 0 && <SelectedContacts contacts={selectedContacts} onRemove={this.onSelectContact} />}
      </>
    );
  }
}
