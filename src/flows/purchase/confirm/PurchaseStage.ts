export type PurchaseStage = 'before-proceeding' | 'validate' | 'place-order' | 'create-account';
