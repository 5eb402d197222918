import { useEffect } from 'react';

import { analyticsRecords, getAnalyticsMemberThunk, getAnalyticsTransversalThunk } from '@/core/analytics';
