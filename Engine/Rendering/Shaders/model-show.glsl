// Models in menus: their own light from the upper left, whatever the scene has.
#undef FAR
#include surface

#ifdef VERTEX
out vec3 look;
out vec3 place;

void main()
{
    gl_Position = PlaceSurface();
    place = ToWorld(vertexPosition);
    look = eye.xyz - place;
}
#else
in vec3 look;
in vec3 place;

void main()
{
    CutSurface();
    vec3 normal = FlatNormal(place);
    float shine = .55 + .2 * normal.y + .5 * max(dot(normal, normalize(vec3(-.5, .8, -.45))), 0.);
    float rim = pow(1. - clamp(dot(normal, normalize(look)), 0., 1.), 3.);
    result = vec4(SurfaceColor() * shine + vec3(.10, .13, .16) * rim, 1.);
}
#endif
