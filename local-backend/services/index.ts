import { type Service } from '../backend';
import { accounts } from './accounts';
import { auth } from './auth';
import { cms } from './cms';
import { cmsApi } from './cmsApi';
import { images } from './images';
import { loyalty } from './loyalty';
import { menu } from './menu';
import { pool } from './pool';
import { pos } from './pos';
import { qr } from './qr';
import { register } from './register';
import { remoteConfig } from './remoteConfig';

/** By the first part of the path, as `.env.example` names it. */
export const services: Record<string, Service> = {
  accounts,
  auth,
  cms,
  'cms-api': cmsApi,
  images,
  loyalty,
  menu,
  pool,
  pos,
  qr,
  register,
  'remote-config': remoteConfig,
};
