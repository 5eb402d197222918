/** Texts that came with a request stand in these pages. */
const escaped = (text: string) =>
  text.replace(/[&<>"]/g, character => `&#${character.charCodeAt(0)};`);

/** A page tells the frame around it where it is: browsers don't let the app look. */
const page = (title: string, content: string) => `<!doctype html>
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
  input { border: 1px solid #8c8c8c; border-radius: 4px; display: block; font: inherit; height: 44px; margin-top: 4px; padding: 0 12px; width: 100% }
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

export const formPage = (problem?: string) =>
  page(
    'Datos de la tarjeta',
    `<h1>Datos de la tarjeta</h1>
  <p>Pasarela de pruebas: solo acepta tarjetas de prueba.</p>
  ${problem ? `<p role="alert">${problem}</p>` : ''}
  <form method="post">
    <label>Número de tarjeta<input name="number" inputmode="numeric" autocomplete="cc-number" required></label>
    <div class="half">
      <label>Caducidad<input name="expiry" placeholder="MM/AA" inputmode="numeric" autocomplete="cc-exp" required></label>
      <label>CVV<input name="cvv" inputmode="numeric" autocomplete="cc-csc" required></label>
    </div>
    <button>Guardar tarjeta</button>
  </form>`,
  );

interface Challenge {
  amount: string;
  card: string;
  merchant: string;
  urlOk: string;
  urlKo: string;
}

/** Refusing leaves no way back to this page; cancelling does. */
export const challengePage = ({ amount, card, merchant, urlOk, urlKo }: Challenge) =>
  page(
    'Confirma tu compra',
    `<h1>Confirma tu compra</h1>
  <p>Tu banco de pruebas quiere saber si eres tú.</p>
  <dl><dt>Comercio</dt><dd>${escaped(merchant)}</dd><dt>Importe</dt><dd>${amount}</dd><dt>Tarjeta</dt><dd>${card}</dd></dl>
  <button data-answer="accept">Autorizar</button>
  <button data-answer="refuse">Rechazar</button>
  <button data-answer="cancel">Cancelar</button>
  <script type="application/json" id="ways">${JSON.stringify({ urlOk, urlKo }).replace(/</g, '\\u003c')}</script>
  <script>
    const { urlOk, urlKo } = JSON.parse(document.getElementById('ways').textContent);
    for (const button of document.querySelectorAll('button')) {
      button.onclick = async () => {
        const { answer } = button.dataset;
        await fetch(location.href, { method: 'POST', body: answer });
        if (answer === 'refuse') location.replace(urlKo);
        else location.assign(answer === 'accept' ? urlOk : urlKo);
      };
    }
  </script>`,
  );

export const resultPage = (isOk: boolean) =>
  page(
    isOk ? 'Operación realizada' : 'Operación no realizada',
    `<h1>${isOk ? 'Operación realizada' : 'Operación no realizada'}</h1><p>Ya puedes volver a Velari.</p>`,
  );
