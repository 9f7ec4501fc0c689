export const kNewOrdersTip = 'new-orders';
