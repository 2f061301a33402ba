// What models of every kind share: colour of the side, marks of state, and how they are cut.
// Each triangle has one light, worked out at the corner that it ends with; without a texture the colours are settled at the
// corners too, and from afar a triangle has one colour. That spares most of the work.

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

vec3 Recolor(vec3 hsv, float isSide)
{
    hsv.x = mix(hsv.x, _HNew, isSide * SC_RECOLORING_ON);
    hsv.y *= 1. - SC_SATURATION_ON;
    hsv.yz = mix(hsv.yz, vec2(_FlickeringS, _FlickeringV), _FlickeringDelta * SC_FLICKERING_ON);
    return ToRgb(hsv);
}

#if defined(FAR) && !defined(TEXTURED) && !defined(SHADOWED)
#define ONE_COLOR
#endif

#ifdef VERTEX

#ifdef ONE_COLOR
flat out vec3 lit;
#else
out vec3 color;
flat out vec3 light;
#endif
#if defined(TEXTURED) || defined(NEEDS_TINT)
flat out vec4 tint;
#endif
#ifdef SHADOWED
flat out vec3 sunlight;
#endif
#if defined(SHADOWED) || defined(CUTS)
out vec3 world;
#endif
#ifdef TEXTURED
out vec2 uv;
flat out float marked;
#endif
#ifdef CUTS
flat out float alpha;
#endif

vec4 PlaceSurface()
{
    vec3 place = ToWorld(vertexPosition), normal = normalize(TurnToWorld(vertexNormal));
    float isSide = vertexColor.a < .5 ? 1. : 0., glow = _VFactor * SC_SELECTION_ON;
    vec3 sunny = sunColor.rgb * (max(dot(normal, sun.xyz), 0.) * (1. + glow * .15));
    // Faces that mirror the sun shine a little, which tells paint and metal from the ground.
    float shine = max(dot(normal, normalize(normalize(eye.xyz - place) + sun.xyz)), 0.);
    sunny += sunColor.rgb * (pow(shine, 12.) * .15);
    vec3 shaded = Ambient(normal, place) * (1. + glow * .15) + glow * .1;
#ifdef ONE_COLOR
    lit = Recolor(ToHsv(vertexColor.rgb), isSide) * copyColor.rgb * (shaded + sunny);
#else
#ifdef SHADOWED
    light = shaded;
    sunlight = sunny;
#else
    light = shaded + sunny;
#endif
#ifdef TEXTURED
    color = vertexColor.rgb;
    uv = vertexUV;
    marked = isSide;
#else
    color = Recolor(ToHsv(vertexColor.rgb), isSide) * copyColor.rgb;
#endif
#endif
#if defined(TEXTURED) || defined(NEEDS_TINT)
    tint = copyColor;
#endif
#if defined(SHADOWED) || defined(CUTS)
    world = place;
#endif
#ifdef CUTS
    alpha = copyAlpha;
#endif
    return viewProjection * vec4(place, 1.);
}

#else

#ifdef ONE_COLOR
flat in vec3 lit;
#else
in vec3 color;
flat in vec3 light;
#endif
#if defined(TEXTURED) || defined(NEEDS_TINT)
flat in vec4 tint;
#endif
#ifdef SHADOWED
flat in vec3 sunlight;
#endif
#if defined(SHADOWED) || defined(CUTS)
in vec3 world;
#endif
#ifdef TEXTURED
in vec2 uv;
flat in float marked;
#endif
#ifdef CUTS
flat in float alpha;
#endif

void CutSurface()
{
#ifdef CUTS
    if (world.y < _WaterLevel)
        discard;
    Dither(alpha);
#endif
}

#ifndef ONE_COLOR
vec3 SurfaceColor()
{
#ifdef TEXTURED
    vec3 hsv = ToHsv(color * texture(_MainTex, uv).rgb);
    float way = abs(hsv.x - _HCenter);
    bool isSide = min(way, 1. - way) < _HRadius && hsv.y > .3;
    return Recolor(hsv, isSide ? 1. : marked) * tint.rgb;
#else
    return color;
#endif
}
#endif

vec3 LitColor()
{
#if defined(ONE_COLOR)
    return lit;
#elif defined(SHADOWED)
    return SurfaceColor() * (light + sunlight * Sunlit(ToShadowMap(world)));
#else
    return SurfaceColor() * light;
#endif
}

#endif
