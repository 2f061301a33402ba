// Stands before every shader. A shader holds both stages: VERTEX is defined for the first, FRAGMENT for the second.
// Colours that leave a see-through shader are premultiplied.

layout(std140) uniform View
{
    mat4 viewProjection;
    mat4 shadowMatrix;
    vec4 eye;               // w: time
    vec4 sun;               // towards it; w: 0 without shadows
    vec4 sunColor;
    vec4 ambientSky;
    vec4 ambientSides;
    vec4 ambientGround;
    vec4 viewSize;          // width, height, near, far
    vec4 lampCount;         // z, w: the viewport's corner
    vec4 lampPlaces[8];     // w: range
    vec4 lampColors[8];
};

vec3 ToHsv(vec3 c)
{
    vec4 p = c.g < c.b ? vec4(c.bg, -1., 2. / 3.) : vec4(c.gb, 0., -1. / 3.);
    vec4 q = c.r < p.x ? vec4(p.xyw, c.r) : vec4(c.r, p.yzx);
    float d = q.x - min(q.w, q.y);
    return vec3(abs(q.z + (q.w - q.y) / (6. * d + 1e-5)), d / (q.x + 1e-5), q.x);
}

vec3 ToRgb(vec3 hsv)
{
    vec3 p = abs(fract(hsv.xxx + vec3(1., 2. / 3., 1. / 3.)) * 6. - 3.);
    return hsv.z * mix(vec3(1.), clamp(p - 1., 0., 1.), hsv.y);
}

vec3 ToGray(vec3 c)
{
    return vec3(dot(c, vec3(.3, .59, .11)));
}

// Light on a surface from everywhere but the sun.
vec3 Ambient(vec3 normal, vec3 world)
{
    vec3 light = mix(ambientSides.rgb, normal.y > 0. ? ambientSky.rgb : ambientGround.rgb, abs(normal.y));
#ifdef LAMPS
    for (int i = 0; i < int(lampCount.x); i++)
    {
        vec3 way = lampPlaces[i].xyz - world;
        float nearness = max(1. - dot(way, way) / (lampPlaces[i].w * lampPlaces[i].w), 0.);
        light += lampColors[i].rgb * (nearness * nearness * max(dot(normal, normalize(way)), 0.));
    }
#endif
    return light;
}

vec3 ToShadowMap(vec3 world)
{
    return (shadowMatrix * vec4(world, 1.)).xyz - vec3(0., 0., .0002);
}

#ifdef VERTEX

invariant gl_Position;      // passes over the same triangles have to meet the same depth

layout(location = 0) in vec3 vertexPosition;
layout(location = 1) in vec4 vertexColor;
layout(location = 2) in vec2 vertexUV;
layout(location = 3) in vec2 vertexUV2;
layout(location = 4) in vec3 vertexNormal;
layout(location = 5) in vec4 copyRowX;
layout(location = 6) in vec4 copyRowY;
layout(location = 7) in vec4 copyRowZ;
layout(location = 8) in vec4 copyColor;     // _Color of the material or the renderer
layout(location = 9) in float copyAlpha;    // _Alpha of the renderer
layout(location = 10) in vec4 clipEdges;
layout(location = 11) in vec4 clipSoftness;
layout(location = 12) in float vertexGray;

vec3 ToWorld(vec3 local)
{
    vec4 p = vec4(local, 1.);
    return vec3(dot(copyRowX, p), dot(copyRowY, p), dot(copyRowZ, p));
}

vec3 TurnToWorld(vec3 direction)
{
    return vec3(dot(copyRowX.xyz, direction), dot(copyRowY.xyz, direction), dot(copyRowZ.xyz, direction));
}

#else

uniform sampler2DShadow shadowMap;
uniform sampler2D depthMap;

out vec4 result;

// The side that a triangle turns to the viewer, in a left-handed world.
vec3 FlatNormal(vec3 world)
{
    return normalize(cross(dFdy(world), dFdx(world)));
}

// For a place that ToShadowMap has given.
float Sunlit(vec3 place)
{
#ifdef SHADOWED
#ifdef SOFT
    vec2 way = 1.25 / vec2(textureSize(shadowMap, 0));
    float free = texture(shadowMap, place + vec3(way.x, way.y * .4, 0.)) + texture(shadowMap, place + vec3(-way.x, -way.y * .4, 0.))
        + texture(shadowMap, place + vec3(way.x * .4, -way.y, 0.)) + texture(shadowMap, place + vec3(-way.x * .4, way.y, 0.));
    return free * .25;
#else
    return texture(shadowMap, place);
#endif
#else
    return 1.;
#endif
}

// Leaves out ever more pixels of a pattern as alpha falls: fading without sorting.
void Dither(float alpha)
{
    ivec2 p = ivec2(gl_FragCoord.xy) & 3;
    int rank = ((p.x ^ p.y) & 1) * 8 + (p.y & 1) * 4 + (((p.x ^ p.y) >> 1) & 1) * 2 + (p.y >> 1);
    if (alpha < (float(rank) + .5) / 16.)
        discard;
}

#endif
