/*
 * Labels a country by code and name, such as "US - United States".
 */
import type { Country } from '@/components/forms/CountryList';

export const formatCountryName = ({ code, name }: Country) => `${code} - ${name}`;
