import { type ComponentType, createElement } from 'react';

/** A fixed cell before the data of a list. Its component gets the size of a cell. */
export class ColumnPrefixCell<Extra extends object = object> {
  constructor(
    readonly component: ComponentType<Extra & { size: number }>,
    readonly extraProps?: Extra,
    /** Pass a fixed key if the cell is recreated when its properties change: it then stays mounted. */
    readonly key = Math.random().toString(36).slice(2),
  ) {}

  render(size: number) {
    return createElement(this.component, { ...this.extraProps, size } as Extra & { size: number });
  }
}

/** A `ColumnPrefixCell`, whatever extra properties its component takes. */
export type AnyPrefixCell = Pick<ColumnPrefixCell, 'key' | 'render'>;

export const isPrefixCell = (cell: unknown): cell is AnyPrefixCell => cell instanceof ColumnPrefixCell;
