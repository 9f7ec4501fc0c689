import { useState } from 'react';
import type { BehaviorSubject } from 'rxjs';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { MobileSearchBar, type SearchBarLook } from './MobileSearchBar';

interface WiredMobileSearchBarProps extends SearchBarLook {
  query$: BehaviorSubject<string>;
  /** Each keystroke counts at once. Without it, a text counts once it is searched for. */
  instanceSearchEnabled?: boolean;
  clearQueryOnSearch?: boolean;
  onSearch?: (query: string) => void;
}

/** A search field whose text is shared with others. */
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
