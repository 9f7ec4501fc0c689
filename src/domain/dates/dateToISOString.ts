export { formatISO as dateToISOString } from 'date-fns/formatISO';
