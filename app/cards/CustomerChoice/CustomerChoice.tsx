import { useRef, useState } from "react";
import { api as calls, image } from "@/common";
import type { FlatListHandle } from "@/components/FlatList/FlatList";
import type { ApiResult, Paging } from "@/net/call";
import type { Customer, CustomerList } from "@/net/records/Customer";
import { FlatList, SearchStrip } from "@/uiKit";
import { CustomerRow, type CustomerRowProps } from "./CustomerRow";

/** The call that loads the customers, and the format of its reply. */
export interface ChoiceParams {
  /** The call that returns the customers. By default all customers of the adviser. */
  api?: (query: { keyWord?: string } & Paging) => Promise<ApiResult<CustomerList | Customer[]>>;
  /** False if the call returns the rows themselves, without a `list` around them. */
  formatData?: boolean;
}

interface CustomerChoiceProps extends ChoiceParams, Pick<CustomerRowProps, "ticksAtEnd"> {
  placeholder?: string;
  isChecked: (customer: Customer) => boolean;
  onPress: (customer: Customer) => void;
}

/** Customers to choose from, with a search above them. */
export function CustomerChoice({
  api = calls.getAllCustomer,
  formatData = true,
  placeholder = "请输入搜索内容",
  isChecked,
  ticksAtEnd,
  onPress,
}: CustomerChoiceProps) {
  const [keyWord, setKeyWord] = useState("");
  const list = useRef<FlatListHandle>(null);
  return (
    <>
      <SearchStrip value={keyWord} placeholder={placeholder} onChangeText={setKeyWord} onSubmit={() => list.current?.refresh()} />
      <FlatList
        ref={list}
        isSearch
        api={api}
        param={{ keyWord }}
        formatData={formatData ? customersIn : undefined}
        scrollToTop
        renderItem={({ item }) => (
          <CustomerRow customer={item} isChecked={isChecked(item)} ticksAtEnd={ticksAtEnd} onPress={() => onPress(item)} />
        )}
        empty={{ source: image.blank.course, title: "暂无客户" }}
      />
    </>
  );
}

const customersIn = ({ list }: CustomerList) => list;
