/*
 * Answers the app's requests for content straight from the shared state: notices, banners, slides,
 * legal texts, questions, brands and benefits. Some handlers filter by the query, and others
 * reshape records into the nested form that they send. Links are built on the host of the request,
 * so they lead back to the address that the caller used.
 */
import { type Service } from '../backend';
import { plain } from '../text';
import { stores } from './stores';

export const cms: Service = (app, backend) => {
  const { state, only } = backend;
  stores(app, backend);

  app.get('/statics/v2/notification', { preHandler: only.app }, async () => state.versionNotices);

  app.get('/statics/v2/banner', { preHandler: only.app }, async () => ({ data: state.banners }));

  app.get<{ Querystring: { brand_id?: string; user_type?: string; tier_level?: string } }>(
    '/statics/v2/slider',
    { preHandler: only.app },
    async ({ query }) => {
      // A "Socio" is matched by tier and anybody else by user type; a slide without an audience
      // suits both. Without a brand_id the number is NaN, which no brand equals, so no slide is
      // sent.
      const audience = query.user_type === 'Socio' ? query.tier_level : query.user_type;
      const data = state.slides.filter(
        slide =>
          slide.brands.includes(Number(query.brand_id)) &&
          (!slide.audience || slide.audience === audience),
      );
      return { data };
    },
  );

  // The names are fixed when the routes are made, but each text is looked up on request, so a
  // change to it shows at once.
  for (const name of Object.keys(state.legalTexts)) {
    app.get(`/statics/${name}`, { preHandler: only.app }, async () => state.legalTexts[name]);
  }

  app.get('/statics/velari-categories-faq', { preHandler: only.app }, async () => ({
    data: state.questionCategories,
  }));

  app.get<{ Querystring: Record<string, string | undefined> }>(
    '/statics/faqs',
    { preHandler: only.app },
    async ({ query }) => {
      // The category can come under either of two query names, and the short one wins. An id that
      // fits no category leaves out every question that names one.
      const id = query.category ?? query['filter[category.category_id]'];
      const category = state.questionCategories.find(({ category_id }) => `${category_id}` === id);
      const words = plain(query.search ?? '');
      return state.questions.filter(
        question =>
          (id === undefined || question.category === category?.name) &&
          plain(`${question.question} ${question.answer}`).includes(words),
      );
    },
  );

  /** A picture inside a record: its path, on the host of its link. */
  const media = (host: string, uri: string) => ({
    field_media_image: {
      links: { self: { href: `http://${host}/cms/jsonapi/file${uri}` } },
      uri,
    },
  });

  app.get('/statics/como_funciona_velari', { preHandler: only.app }, async ({ host }) => {
    const data = state.clubSteps.map(({ title, description, picture }) => ({
      title,
      description,
      icon: media(host, `/images${picture}`),
    }));
    return { data: [{ data }] };
  });

  // The stored pictures are taken out of each brand and sent as media records under "banner"
  // instead.
  app.get('/statics/brands', { preHandler: only.app }, async ({ host }) => ({
    data: state.brands.map(({ pictures, ...brand }) => ({
      ...brand,
      banner: pictures.map(picture => media(host, picture)),
    })),
  }));

  // At its very start the app asks for a brand that does not exist yet.
  app.get<{ Querystring: { brand_id?: string } }>(
    '/statics/control-buttons',
    { preHandler: only.app },
    async ({ query }) => state.controlButtons[query.brand_id ?? ''] ?? [],
  );

  app.get('/catalogs/beneficios', { preHandler: only.app }, async ({ host }) => ({
    records: state.benefits.map(benefit => ({
      ...benefit,
      OMN_Url__c: `http://${host}${benefit.OMN_Url__c}`,
    })),
  }));

  // Needs a member, where the other routes listed here need only the app.
  app.get('/statics/v2/promotions', { preHandler: only.member }, async () => state.teasers);
};
