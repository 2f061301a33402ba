// Drawn after the models: what they hide is not worked out. Light is worked out at the corners; only shadows and the pictures are finer.
// Of the detail, green ground takes the grass and all other the soil.
#pragma order 10
uniform sampler2D _MainTex;
uniform sampler2D _Detail;

#ifdef VERTEX
out vec3 shaded;
out float sunny;
out vec3 shadowPlace;
out vec4 uv;

void main()
{
    vec3 world = ToWorld(vertexPosition), normal = normalize(TurnToWorld(vertexNormal) + vec3(0., 1e-4, 0.));
    shaded = vertexColor.r * Ambient(normal, world);
    sunny = vertexColor.r * max(dot(normal, sun.xyz), 0.);
    shadowPlace = ToShadowMap(world);
    uv = vec4(vertexUV, world.xz / 11.);
    gl_Position = viewProjection * vec4(world, 1.);
}
#else
in vec3 shaded;
in float sunny;
in vec3 shadowPlace;
in vec4 uv;

void main()
{
    vec3 c = vec3(1.);
#ifdef TEXTURED
    c = texture(_MainTex, uv.xy).rgb;
    vec2 detail = texture(_Detail, uv.zw).rg;
    c *= 2. * mix(detail.r, detail.g, clamp((c.g - c.r) * 9. + (c.g - c.b - .15) * 4., 0., 1.));
#endif
    result = vec4(c * (shaded + sunColor.rgb * (sunny * Sunlit(shadowPlace))), 1.);
}
#endif
