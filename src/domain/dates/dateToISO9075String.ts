export { formatISO9075 as dateToISO9075String } from 'date-fns/formatISO9075';
