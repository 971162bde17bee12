interface LoadingView {
  showLoading(): void;
  hideLoading(): void;
}

/** A press that first asks the server: until it has its answer the loading view shows, and no other such press counts. Nothing rejects. */
export type Press = (work: () => Promise<unknown>) => Promise<void>;

export function createPressHandler({ showLoading, hideLoading }: LoadingView): Press {
  let isBusy = false;
  return async (work) => {
    if (isBusy) return;
    isBusy = true;
    showLoading();
    try {
      await work();
    } catch (error) {
      console.error(error);
    } finally {
      isBusy = false;
      hideLoading();
    }
  };
}
