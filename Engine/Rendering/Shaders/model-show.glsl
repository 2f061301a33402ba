// Models in menus: their own light from the upper left, whatever the scene has.
#include surface

#ifdef VERTEX
void main()
{
    gl_Position = PlaceSurface();
}
#else
void main()
{
    CutSurface();
    vec3 normal = FlatNormal(world);
    vec3 towards = normalize(eye.xyz - world);
    float light = .55 + .2 * normal.y + .5 * max(dot(normal, normalize(vec3(-.5, .8, -.45))), 0.);
    float rim = pow(1. - max(dot(normal, towards), 0.), 3.);
    result = vec4(SurfaceColor() * light + vec3(.10, .13, .16) * rim, 1.);
}
#endif
