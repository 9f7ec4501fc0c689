import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import type { PageMetaProps } from './PageMeta';

const setMeta = (name: string, content: string) => {
  const attribute = name.startsWith('og:') ? 'property' : 'name';
  const present = document.head.querySelector(`meta[${attribute}="${name}"]`);
  if (present) present.setAttribute('content', content);
  else {
    const meta = document.createElement('meta');
    meta.setAttribute(attribute, name);
    meta.setAttribute('content', content);
    document.head.querySelector('title')?.after(meta);
  }
  if (name === 'title') document.title = content;
};

const MetaEntry = ({ name, content }: { name: string; content?: string }) => {
  useEffect(() => {
    if (content) setMeta(name, content);
  }, [name, content]);
  return null;
};

/** Tells browsers and search engines about the page in front; a page without words keeps those of the last. */
export const PageMeta = ({ title, description }: PageMetaProps) =>
  useIsFocused() && (
    <>
      <MetaEntry name="title" content={title} />
      <MetaEntry name="description" content={description} />
      <MetaEntry name="og:title" content={title} />
      <MetaEntry name="og:description" content={description} />
      <MetaEntry name="twitter:title" content={title} />
      <MetaEntry name="twitter:description" content={description} />
    </>
  );
