// Drawn after the models: what they hide is not worked out.
#pragma order 10
uniform sampler2D _MainTex;
uniform float _Noise = 0.08;

#ifdef VERTEX
out vec3 world;
out vec3 color;
out vec3 normal;

void main()
{
    world = ToWorld(vertexPosition);
    color = vertexColor.rgb * copyColor.rgb;
    normal = TurnToWorld(vertexNormal);
    gl_Position = viewProjection * vec4(world, 1.);
}
#else
in vec3 world;
in vec3 color;
in vec3 normal;

void main()
{
    vec3 up = dot(normal, normal) > .01 ? normalize(normal) : FlatNormal(world);
#ifdef TEXTURED
    float grain = texture(_MainTex, world.xz * .23).r + texture(_MainTex, world.zx * .061).r - 1.;
#else
    float grain = 0.;
#endif
    result = vec4(color * (1. + grain * _Noise * 2.) * Light(up, world), 1.);
}
#endif
