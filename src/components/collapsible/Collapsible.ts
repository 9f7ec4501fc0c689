import { Caret } from './Caret';
import { CollapsibleContent } from './CollapsibleContent';
import { CollapsiblePanel } from './CollapsiblePanel';

export const Collapsible = { Panel: CollapsiblePanel, Content: CollapsibleContent, Caret };
