import { listOf } from "@/common/listOf";
import { untrusted } from "@/common/untrusted";
import type { LeadsReply } from "@/net/call";
import type { Page } from "@/net/records/Page";
import type { Visitor } from "@/net/records/Visitor";

export const visitorsIn = (page: Page<Visitor> | undefined): Visitor[] => listOf(page?.content);

/** How many there are on all pages; nothing where the call has failed. */
export const totalIn = ({ success, param }: LeadsReply<Page<Visitor>>): number | undefined =>
  success ? untrusted.number(param?.totalElements) : undefined;
