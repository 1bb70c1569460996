import { fireEvent, render, screen } from '@testing-library/react-native';

import { WebPage } from './WebPage';

jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));

test('a page opens another app only when the seller has touched it', () => {
  const opened: string[] = [];
  render(
    <WebPage
      link="https://a.test"
      spinnerColor="black"
      onOtherApp={(url) => opened.push(url)}
      renderFailure={() => null}
    />,
  );
  const page = screen.UNSAFE_getByType('WebView' as never);
  const loads = (url: string) => page.props.onShouldStartLoadWithRequest({ url });

  expect(loads('https://b.test')).toBe(true);
  expect(loads('tel:123')).toBe(false);
  expect(opened).toEqual([]);
  fireEvent(page, 'touchStart');
  expect(loads('tel:123')).toBe(false);
  expect(opened).toEqual(['tel:123']);
});

test('a shown file leads to no page that could pose as one of ours: the browser takes what is pressed', () => {
  const opened: string[] = [];
  render(
    <WebPage
      link="https://viewer.test"
      leadsNowhere
      spinnerColor="black"
      onOtherApp={(url) => opened.push(url)}
      renderFailure={() => null}
    />,
  );
  const page = screen.UNSAFE_getByType('WebView' as never);
  const loads = (url: string, isTopFrame = true) =>
    page.props.onShouldStartLoadWithRequest({ url, isTopFrame });

  expect(loads('https://viewer.test/where-it-really-is')).toBe(true);
  fireEvent(page, 'load');
  fireEvent(page, 'touchStart');
  expect(loads('https://viewer.test/its-pages', false)).toBe(true);
  expect(loads('https://thief.test')).toBe(false);
  fireEvent(page, 'openWindow', { nativeEvent: { targetUrl: 'https://thief.test/window' } });
  expect(opened).toEqual(['https://thief.test', 'https://thief.test/window']);
});

test('what a client has sent runs nothing, and no page remembers for the next seller who was signed in', () => {
  render(<WebPage link="https://a.test" runsNothing spinnerColor="black" renderFailure={() => null} />);
  const { props } = screen.UNSAFE_getByType('WebView' as never);
  expect(props).toMatchObject({ javaScriptEnabled: false, incognito: true, cacheEnabled: false });
});
