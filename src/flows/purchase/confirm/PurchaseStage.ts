/** How far a purchase has come. */
export type PurchaseStage = 'before-proceeding' | 'validate' | 'place-order' | 'create-account';
