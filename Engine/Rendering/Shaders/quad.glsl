// Corners of quads built for one frame; meshes can be drawn by the same shaders.

#ifdef VERTEX

out vec2 uv;
out vec4 color;
out vec3 world;
flat out vec4 clip;
flat out vec4 soft;
flat out float gray;

void main()
{
    world = ToWorld(vertexPosition);
    uv = vertexUV;
    color = vertexColor * vec4(copyColor.rgb, 1.) * (copyColor.a * copyAlpha);
#ifndef QUADS
    color.rgb *= vertexColor.a;     // only quads are premultiplied
#endif
    clip = clipEdges;
    soft = 2. / clipSoftness;
    gray = vertexGray;
    gl_Position = viewProjection * vec4(world, 1.);
}

#else

in vec2 uv;
in vec4 color;
in vec3 world;
flat in vec4 clip;
flat in vec4 soft;
flat in float gray;

float Clip()
{
    vec4 inside = clamp(vec4(gl_FragCoord.xy - clip.xy, clip.zw - gl_FragCoord.xy) * soft, 0., 1.);
    return inside.x * inside.y * inside.z * inside.w;
}

vec4 QuadColor(sampler2D picture)
{
#ifdef TEXTURED
    return texture(picture, uv) * color;
#else
    return color;
#endif
}

#endif
