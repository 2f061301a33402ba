// Drawn after the models: what they hide is not worked out. Light is worked out at the corners; only shadows and the painting are finer.
#pragma order 10
uniform sampler2D _MainTex;

#ifdef VERTEX
out vec3 shaded;
out vec3 sunny;
out vec3 world;
out vec2 uv;

void main()
{
    world = ToWorld(vertexPosition);
    vec3 color = vertexColor.rgb * copyColor.rgb;
    vec3 normal = normalize(TurnToWorld(vertexNormal) + vec3(0., 1e-4, 0.));
    shaded = color * Ambient(normal, world);
    sunny = color * sunColor.rgb * max(dot(normal, sun.xyz), 0.);
    uv = vertexUV;
    gl_Position = viewProjection * vec4(world, 1.);
}
#else
in vec3 shaded;
in vec3 sunny;
in vec3 world;
in vec2 uv;

void main()
{
    vec3 c = shaded + sunny * Sunlit(world);
#ifdef TEXTURED
    c *= texture(_MainTex, uv).rgb;
#endif
    result = vec4(c, 1.);
}
#endif
