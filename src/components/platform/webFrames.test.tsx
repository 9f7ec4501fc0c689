import { render, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { HtmlFrame } from './HtmlFrame';
import { WebFrame } from './WebFrame';

jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));

const none = () => {};
const addresses = ['about:blank', 'https://a.com', 'mailto:a@b.co', 'tel:911'];

test('e-mail and phone links open in other apps, as do all links in an article', () => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  render(
    <>
      <HtmlFrame html="" title="Article" />
      <WebFrame
        uri="/"
        title="Page"
        onFollow={() => true}
        onProgress={none}
        onLoadEnd={none}
        onError={none}
      />
    </>,
  );
  const shownIn = (title: string) =>
    addresses.filter((url) => screen.getByLabelText(title).props.onShouldStartLoadWithRequest({ url }));
  expect(shownIn('Article')).toEqual(['about:blank']);
  expect(open.mock.calls.flat()).toEqual(['https://a.com', 'mailto:a@b.co', 'tel:911']);
  expect(shownIn('Page')).toEqual(['about:blank', 'https://a.com']);
  expect(open).toHaveBeenCalledTimes(5);
  open.mockRestore();
});
