// Corners of quads built for one frame; meshes can be drawn by the same shaders. What a shader doesn't ask for is not passed on.

#ifdef VERTEX

out vec2 uv;
out vec4 color;
#ifdef NEEDS_GRAY
flat out float gray;
#endif
#ifdef CLIPPED
flat out vec4 clip;
flat out vec4 soft;
out vec3 pixel;     // z divides it; in gl_FragCoord software drawing keeps the height of an earlier window
#endif

void main()
{
    vec3 place = ToWorld(vertexPosition);
    uv = vertexUV;
    color = vertexColor * vec4(copyColor.rgb, 1.) * (copyColor.a * copyAlpha);
#ifndef QUADS
    color.rgb *= vertexColor.a;     // only quads are premultiplied
#endif
#ifdef NEEDS_GRAY
    gray = vertexGray;
#endif
#ifdef CLIPPED
    clip = clipEdges;
    soft = 2. / clipSoftness;
#endif
    gl_Position = viewProjection * vec4(place, 1.);
#ifdef CLIPPED
    pixel = vec3((gl_Position.xy + gl_Position.w) * .5 * viewSize.xy + lampCount.zw * gl_Position.w, gl_Position.w);
#endif
}

#else

in vec2 uv;
in vec4 color;
#ifdef NEEDS_GRAY
flat in float gray;
#endif
#ifdef CLIPPED
flat in vec4 clip;
flat in vec4 soft;
in vec3 pixel;
#endif

vec4 QuadColor(sampler2D picture)
{
    vec4 c = color;
#ifdef TEXTURED
    c *= texture(picture, uv);
#endif
#ifdef CLIPPED
    vec2 at = pixel.xy / pixel.z;
    vec4 inside = clamp(vec4(at - clip.xy, clip.zw - at) * soft, 0., 1.);
    c *= inside.x * inside.y * inside.z * inside.w;
#endif
    return c;
}

#endif
