// What models of every kind share: colour of the side, marks of state, and how they are cut.

uniform sampler2D _MainTex;
uniform float _HCenter = 0.55;
uniform float _HRadius = 0.06;
uniform float _HNew = 0.55;
uniform float _VFactor = 0;
uniform float _FlickeringS = 0;
uniform float _FlickeringV = 0;
uniform float _FlickeringDelta = 0;
uniform float _WaterLevel = -10000;
uniform float SC_RECOLORING_ON = 0;
uniform float SC_SATURATION_ON = 0;
uniform float SC_SELECTION_ON = 0;
uniform float SC_FLICKERING_ON = 0;

#ifdef VERTEX

out vec3 world;
out vec3 color;
flat out float marked;
flat out vec4 tint;
flat out float alpha;
#ifdef TEXTURED
out vec2 uv;
#endif

vec4 PlaceSurface()
{
    world = ToWorld(vertexPosition);
    color = vertexColor.rgb;
    marked = vertexColor.a < .5 ? 1. : 0.;
    tint = copyColor;
    alpha = copyAlpha;
#ifdef TEXTURED
    uv = vertexUV;
#endif
    return viewProjection * vec4(world, 1.);
}

#else

in vec3 world;
in vec3 color;
flat in float marked;
flat in vec4 tint;
flat in float alpha;
#ifdef TEXTURED
in vec2 uv;
#endif

void CutSurface()
{
#ifdef CUTS
    if (world.y < _WaterLevel)
        discard;
    Dither(alpha);
#endif
}

vec3 SurfaceColor()
{
    vec3 c = color;
#ifdef TEXTURED
    c *= texture(_MainTex, uv).rgb;
#endif
    vec3 hsv = ToHsv(c);
#ifdef TEXTURED
    float way = abs(hsv.x - _HCenter);
    float isSide = max(marked, min(way, 1. - way) < _HRadius && hsv.y > .3 ? 1. : 0.);
#else
    float isSide = marked;
#endif
    hsv.x = mix(hsv.x, _HNew, isSide * SC_RECOLORING_ON);
    hsv.y *= 1. - SC_SATURATION_ON;
    hsv.yz = mix(hsv.yz, vec2(_FlickeringS, _FlickeringV), _FlickeringDelta * SC_FLICKERING_ON);
    return ToRgb(hsv) * tint.rgb;
}

vec3 Glow(vec3 c)
{
    return c + (c * .5 + .12) * (_VFactor * SC_SELECTION_ON);
}

#endif
