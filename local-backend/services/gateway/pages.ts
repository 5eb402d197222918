/*
 * Builds the HTML that the gateway shows: card form, challenge and result. The first two carry a
 * script that posts to the page's own address and then decides where the browser goes, so they
 * depend on how the gateway's POST routes answer: the form expects a redirect or a new page, the
 * challenge expects JSON with `isPaid`.
 */
import { escaped, page } from '../../page';

/**
 * After a problem the script swaps only `main` for the one in the answer. Its handler sits on the
 * document, so it outlives the swap and serves the new form too; scripts parsed by DOMParser don't
 * run.
 */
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
  </form>
  <script>
    // A page that the frame moves on from would stand in the way of the browser's back key.
    document.onsubmit = async event => {
      event.preventDefault();
      const body = new URLSearchParams(new FormData(event.target));
      const answer = await fetch(location.href, { method: 'POST', body });
      if (answer.redirected) return location.replace(answer.url);
      const page = new DOMParser().parseFromString(await answer.text(), 'text/html');
      document.querySelector('main').replaceWith(page.querySelector('main'));
    };
  </script>`,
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
        const result = await fetch(location.href, { method: 'POST', body: answer });
        const { isPaid } = await result.json();
        if (answer === 'cancel') location.assign(urlKo);
        else location.replace(isPaid ? urlOk : urlKo);
      };
    }
  </script>`,
  );

export const resultPage = (isOk: boolean) =>
  page(
    isOk ? 'Operación realizada' : 'Operación no realizada',
    `<h1>${isOk ? 'Operación realizada' : 'Operación no realizada'}</h1><p>Ya puedes volver a Velari.</p>`,
  );
