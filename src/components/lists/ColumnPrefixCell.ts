import { type ComponentType, createElement } from 'react';

/** A fixed cell before the data of a list. Its component gets the size of a cell. */
export class ColumnPrefixCell<Extra extends object = object> {
  constructor(
    readonly component: ComponentType<Extra & { size: number }>,
    readonly extraProps?: Extra,
    /** A cell that is made anew for other properties stays mounted under the same key. */
    readonly key = Math.random().toString(36).slice(2),
  ) {}

  render(size: number) {
    return createElement(this.component, { ...this.extraProps, size } as Extra & { size: number });
  }
}

/** One of them, whatever its component takes besides. */
export type AnyPrefixCell = Pick<ColumnPrefixCell, 'key' | 'render'>;

export const isPrefixCell = (cell: unknown): cell is AnyPrefixCell => cell instanceof ColumnPrefixCell;
