import type { AnimationDocument } from '@/components/platform/AnimationPlayerProps';
import { makeDebug } from '@/services/debug';

const debug = makeDebug('showcase:animations');

const replaceTexts = (node: unknown, texts: Record<string, string>): unknown => {
  if (typeof node === 'string') return Object.hasOwn(texts, node) ? texts[node] : node;
  if (Array.isArray(node))
    return node.map((each) => (typeof each === 'object' ? replaceTexts(each, texts) : each));
  if (node === null || typeof node !== 'object') return node;
  return Object.fromEntries(Object.entries(node).map(([name, value]) => [name, replaceTexts(value, texts)]));
};

interface Filling {
  /** Data URIs of the pictures, by the id of the template's asset that each one replaces. */
  pictures: Record<string, string>;
  /** Replacement texts, keyed by the placeholder in the template. */
  texts: Record<string, string>;
}

/** Returns a copy of the template with these pictures and texts in it. */
export const fillTemplate = (
  template: AnimationDocument,
  { pictures, texts }: Filling,
): AnimationDocument => {
  const slots = Object.keys(pictures);
  for (const slot of slots)
    if (!template.assets.some(({ id }) => id === slot)) debug.warn(`failed to find ${slot} in assets`);
  return {
    ...template,
    assets: template.assets.map((asset) => ({ ...asset, p: pictures[asset.id] ?? asset.p })),
    layers: template.layers.map((layer) => replaceTexts(layer, texts) as object),
  };
};
