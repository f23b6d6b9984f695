import type { Hono } from 'hono';

export function addAmenities(_api: Hono) {}
