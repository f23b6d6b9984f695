import type { Hono } from 'hono';

export function addTimeTracking(_api: Hono) {}
