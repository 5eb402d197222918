import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { AppError } from '../errors';
import { follow } from '../loading';
import { addServices, addToState, createPublicThunk, type RootState } from '../store';
import { type CmsParam, CmsService } from './CmsService';
import { type ParameterName, parameters, type ParameterValue } from './parameters';

export { type CmsParam, CmsService } from './CmsService';
export type { ParameterName, ParameterValue } from './parameters';

interface CmsState {
  /** The parameter last asked for by name; an empty list while there is none. */
  data: string | [];
  fullData: CmsParam[];
  isLoading: boolean;
  /** The whole list has arrived once. */
  called: boolean;
  errorCms: AppError | null;
}

declare module '@/core/store' {
  interface RootState {
    cms: CmsState;
  }
  interface Services {
    cms: CmsService;
  }
}

export const getCmsParamsThunk = createPublicThunk('cms/getCmsParams', (name: string, { extra }) =>
  extra.cms.getCmsParams(name),
);

export const getCmsDataThunk = createPublicThunk('cms/getCmsData', (_: void, { extra }) =>
  extra.cms.getCmsData(),
);

export const cmsSlice = createSlice({
  name: 'cms',
  initialState: {
    data: [],
    fullData: [],
    isLoading: false,
    called: false,
    errorCms: null,
  } as CmsState,
  reducers: {
    setCmsParamsLoading: (state, { payload }: PayloadAction<{ isLoading: boolean }>) => {
      state.isLoading = payload.isLoading;
    },
  },
  extraReducers: on => {
    follow(on, getCmsParamsThunk, {
      loading: 'isLoading',
      error: 'errorCms',
      started: state => {
        state.data = [];
      },
      done: (state, value) => {
        state.data = value;
      },
    });
    // The list held so far stays in use: without it, prices and waiting times fall back to defaults.
    follow(on, getCmsDataThunk, {
      loading: 'isLoading',
      error: 'errorCms',
      done: (state, list) => {
        state.called = true;
        state.fullData = list;
      },
    });
  },
});

addToState({ cms: cmsSlice.reducer });
addServices({ cms: () => new CmsService() });

export const { setCmsParamsLoading } = cmsSlice.actions;

/** A named parameter of the content service, or the fallback where there is none that can be used. */
export function cmsValue<Name extends ParameterName>(
  { cms }: Pick<RootState, 'cms'>,
  variable: Name,
  fallback: ParameterValue<Name> = parameters[variable].usual,
): ParameterValue<Name> {
  const published = cms.fullData.find(param => param.variable === variable)?.valor;
  return parameters[variable].read(published) ?? fallback;
}
