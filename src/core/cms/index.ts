import { createSlice, type PayloadAction, type SerializedError } from '@reduxjs/toolkit';

import { type AppError, handleError } from '../errors';
import { addServices, addToState, createAppThunk } from '../store';
import { type CmsParam, CmsService } from './CmsService';

export { type CmsParam, CmsService } from './CmsService';

interface CmsState {
  /** The parameter last asked for by name; an empty list while there is none. */
  data: string | [];
  fullData: CmsParam[];
  isLoading: boolean;
  /** The whole list has arrived once. */
  called: boolean;
  errorCms?: AppError;
}

declare module '@/core/store' {
  interface RootState {
    cms: CmsState;
  }
  interface Services {
    cms: CmsService;
  }
}

export const getCmsParamsThunk = createAppThunk('cms/getCmsParams', (name: string, { extra }) =>
  extra.cms.getCmsParams(name),
);

export const getCmsDataThunk = createAppThunk('cms/getCmsData', (_: void, { extra }) =>
  extra.cms.getCmsData(),
);

const failed = (state: CmsState, { error }: { error: SerializedError }) => {
  state.isLoading = false;
  state.errorCms = handleError(error);
};

export const cmsSlice = createSlice({
  name: 'cms',
  initialState: { data: [], fullData: [], isLoading: false, called: false } as CmsState,
  reducers: {
    setCmsParamsLoading: (state, { payload }: PayloadAction<{ isLoading: boolean }>) => {
      state.isLoading = payload.isLoading;
    },
  },
  extraReducers: on => {
    on.addCase(getCmsParamsThunk.pending, state => {
      state.isLoading = true;
      state.data = [];
    });
    on.addCase(getCmsParamsThunk.fulfilled, (state, { payload }) => {
      state.isLoading = false;
      state.data = payload;
    });
    on.addCase(getCmsParamsThunk.rejected, failed);
    // The list held so far stays in use: without it, prices and waiting times fall back to defaults.
    on.addCase(getCmsDataThunk.pending, state => {
      state.isLoading = true;
      state.errorCms = undefined;
    });
    on.addCase(getCmsDataThunk.fulfilled, (state, { payload }) => {
      state.isLoading = false;
      state.called = true;
      state.fullData = payload;
    });
    on.addCase(getCmsDataThunk.rejected, failed);
  },
});

addToState({ cms: cmsSlice.reducer });
addServices({ cms: () => new CmsService() });

export const { setCmsParamsLoading } = cmsSlice.actions;
