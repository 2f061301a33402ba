// Fog of war: channel 0 picks the tile of the fog, channel 1 that of the dark, both from the same atlas of 4 x 4 masks.
// The vertex colour tells how dense both are all around: where they jut out, they are thinner.
#pragma pass Blend KeepDepth IgnoreDepth BothSides
#pragma order 100
uniform sampler2D _MainTex;
uniform vec4 _FogColor = vec4(0.04, 0.06, 0.08, 0.5);
uniform vec4 _DarkColor = vec4(0.03, 0.04, 0.05, 1);

#ifdef VERTEX
out vec2 fogUV;
out vec2 darkUV;
out vec2 density;

void main()
{
    fogUV = vertexUV;
    darkUV = vertexUV2;
    density = vertexColor.rg;
    gl_Position = viewProjection * vec4(ToWorld(vertexPosition), 1.);
}
#else
in vec2 fogUV;
in vec2 darkUV;
in vec2 density;

void main()
{
    float fogTile = texture(_MainTex, fogUV).a, darkTile = texture(_MainTex, darkUV).a;
    vec2 cover = vec2(max(fogTile, darkTile), darkTile) * smoothstep(0.3, 0.95, density);
    result = vec4(_FogColor.rgb, 1.) * _FogColor.a * (cover.x - cover.y) + vec4(_DarkColor.rgb, 1.) * _DarkColor.a * cover.y;
}
#endif
