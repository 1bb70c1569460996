import type { View } from 'react-native';

async function dataUrl(address: string) {
  const file = await (await fetch(address)).blob();
  return new Promise<string>((done, failed) => {
    const reader = new FileReader();
    reader.onload = () => done(String(reader.result));
    reader.onerror = () => failed(reader.error);
    reader.readAsDataURL(file);
  });
}

/** All styles of the page as text. A picture loads nothing, so the typefaces have to be in it. */
async function pageStyles() {
  const rules = [...document.styleSheets].flatMap((sheet) => [...sheet.cssRules]);
  const texts = rules.map(async (rule) => {
    const [address, file] = (rule instanceof CSSFontFaceRule && /url\("([^"]+)"\)/.exec(rule.cssText)) || [];
    return address && file ? rule.cssText.replace(address, `url("${await dataUrl(file)}")`) : rule.cssText;
  });
  return (await Promise.all(texts)).join('\n');
}

/** Draws the view's own elements anew, as sharp as phones would. */
export async function viewToJpeg(view: View) {
  const element = view as unknown as HTMLElement;
  const { offsetWidth: width, offsetHeight: height } = element;
  const scale = window.devicePixelRatio;
  const style = document.createElement('style');
  style.textContent = await pageStyles();
  const page = document.createElement('div');
  page.append(style, element.cloneNode(true));
  const drawing =
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width * scale}" height="${height * scale}" viewBox="0 0 ${width} ${height}">` +
    `<foreignObject width="100%" height="100%">${new XMLSerializer().serializeToString(page)}</foreignObject></svg>`;

  const picture = new Image();
  picture.src = `data:image/svg+xml;charset=utf-8,${encodeURIComponent(drawing)}`;
  await picture.decode();
  const canvas = document.createElement('canvas');
  Object.assign(canvas, { width: Math.round(width * scale), height: Math.round(height * scale) });
  canvas.getContext('2d')!.drawImage(picture, 0, 0, canvas.width, canvas.height);
  return canvas.toDataURL('image/jpeg', 0.9).split(',').pop()!;
}
