import type { ReactNode } from "react";
import type { ResultLook } from "../results/resultRows";
import { Search } from "../Search/Search";

/** Lists all results of one kind. */
export class SearchList extends Search {
  protected override get look(): ResultLook {
    return { mark: (text) => this.markKeyword(text, "#2179FF") };
  }

  protected override renderIdle(): ReactNode {
    return null;
  }
}
