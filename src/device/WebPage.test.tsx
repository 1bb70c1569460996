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
