import type { Hono } from 'hono';

export function addTenantHome(_api: Hono) {}
