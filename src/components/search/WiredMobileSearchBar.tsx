import { useState } from 'react';
import type { BehaviorSubject } from 'rxjs';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { MobileSearchBar, type SearchBarLook } from './MobileSearchBar';

interface WiredMobileSearchBarProps extends SearchBarLook {
  query$: BehaviorSubject<string>;
  /** Updates `query$` on every keystroke. Without it, only submitting the search or clearing the field does. */
  instanceSearchEnabled?: boolean;
  clearQueryOnSearch?: boolean;
  onSearch?: (query: string) => void;
}

/** A search field that shares its text through `query$`. */
export const WiredMobileSearchBar = ({
  query$,
  instanceSearchEnabled = false,
  clearQueryOnSearch = false,
  onSearch,
  ...look
}: WiredMobileSearchBarProps) => {
  const [query, setQuery] = useBehaviorSubject(query$);
  const [typed, setTyped] = useState(query);
  if (instanceSearchEnabled) return <MobileSearchBar {...look} query={query} onQueryChange={setQuery} />;

  const type = (text: string) => {
    setTyped(text);
    if (!text) setQuery('');
  };
  const search = () => {
    setQuery(clearQueryOnSearch ? '' : typed);
    if (clearQueryOnSearch) setTyped('');
    onSearch?.(typed);
  };
  return <MobileSearchBar {...look} query={typed} onQueryChange={type} onSearch={search} />;
};
