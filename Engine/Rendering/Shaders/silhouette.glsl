// A model in one colour that is seen through whatever stands before it. Its edges are the brightest.
#pragma pass Blend KeepDepth IgnoreDepth
#pragma order 50

#ifdef VERTEX
flat out vec4 color;

void main()
{
    vec3 world = ToWorld(vertexPosition), normal = normalize(TurnToWorld(vertexNormal));
    float rim = 1. - abs(dot(normal, normalize(eye.xyz - world)));
    color = vec4(copyColor.rgb * (.7 + .4 * max(dot(normal, sun.xyz), 0.)) + rim * rim * .45, 1.) * (copyColor.a * copyAlpha);
    gl_Position = viewProjection * vec4(world, 1.);
}
#else
flat in vec4 color;

void main()
{
    result = color;
}
#endif
