/** Texts that came with a request stand in these pages. */
export const escaped = (text: string) =>
  text.replace(/[&<>"]/g, character => `&#${character.charCodeAt(0)};`);

/** A page tells the frame around it where it is: browsers don't let the app look. */
export const page = (title: string, content: string) => `<!doctype html>
<html lang="es">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>${title}</title>
<style>
  * { box-sizing: border-box }
  body { background: #f5f5f5; color: #171717; font: 16px/1.5 system-ui, sans-serif; margin: 0; padding: 16px }
  main { background: #fff; border-radius: 8px; margin: auto; max-width: 420px; padding: 24px }
  h1 { font-size: 20px; margin: 0 0 8px }
  p { color: #434343; margin: 0 0 16px }
  label { display: block; font-weight: 600; margin-bottom: 16px }
  input, select, textarea { background: #fff; border: 1px solid #8c8c8c; border-radius: 4px; display: block; font: inherit; font-weight: 400; height: 44px; margin-top: 4px; padding: 0 12px; width: 100% }
  textarea { height: auto; padding: 8px 12px; resize: vertical }
  .half { display: grid; gap: 16px; grid-template-columns: 1fr 1fr }
  button { background: #fff; border: 1px solid #171717; border-radius: 4px; color: #171717; cursor: pointer; font: inherit; font-weight: 600; margin-top: 8px; min-height: 44px; width: 100% }
  button:first-of-type { background: #171717; color: #fff }
  [role=alert] { color: #b3261e }
  dl { display: grid; gap: 4px 16px; grid-template-columns: auto 1fr; margin: 0 0 16px }
  dt { color: #434343 } dd { font-weight: 600; margin: 0; text-align: right }
</style>
<main>${content}</main>
<script>
  const { href: address } = location;
  const canGoBack = !!window.navigation?.canGoBack;
  if (parent !== self) parent.postMessage({ address, title: document.title, canGoBack }, '*');
</script>
</html>`;
