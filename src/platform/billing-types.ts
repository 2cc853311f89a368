/** A purchase as the store delivers it, without the store's signed copy of it. */
export interface StorePurchase {
  productId: string;
  /** The store's order id. Can be empty: only the token names a purchase. */
  transactionId: string;
  purchaseToken: string;
  packageNameAndroid: string;
  /** "pending": ordered but not paid yet, as with cash or a slow card. */
  purchaseState: 'purchased' | 'pending' | 'unknown';
  transactionDate: number;
  /** The account id that was given to `buy`; empty for a purchase made outside the app. */
  obfuscatedAccountIdAndroid: string;
}

export interface StoreProduct {
  id: string;
  /** In the buyer's currency and way of writing. */
  displayPrice: string;
}

/** The app store's till. Its failures carry a `code` such as "user-cancelled" or "already-owned". */
export interface Billing {
  listen(onPurchase: (purchase: StorePurchase) => void, onError: (error: unknown) => void): void;
  /** Does nothing while the connection stands. */
  connect(): Promise<void>;
  products(ids: string[]): Promise<StoreProduct[]>;
  /**
   * Opens the store's sheet. The outcome goes to the listeners; a refusal may reject this call as well. For a product
   * that is not consumed yet, the outcome is either "already-owned" or that earlier purchase, whoever made it.
   */
  buy(productId: string, accountId: string): Promise<void>;
  /** What was bought on this device and not consumed yet. */
  unfinished(): Promise<StorePurchase[]>;
  /** Consumes a purchase: the store forgets it and sells the product again. */
  finish(purchase: StorePurchase): Promise<void>;
}
