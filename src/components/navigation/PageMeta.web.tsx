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

/** Sets the document's title and description for the page in front. If it has none, those of the last page stay. */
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
