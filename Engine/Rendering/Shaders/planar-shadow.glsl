// The model flattened onto its own floor, away from the light of the menus. The first pass keeps overlapping parts from darkening twice.
#pragma pass DepthOnly
#pragma pass Blend KeepDepth

#ifdef VERTEX
out float fade;
flat out vec4 tint;

void main()
{
    vec3 world = ToWorld(vertexPosition);
    float floorHeight = copyRowY.w + .003, height = max(world.y - floorHeight, 0.);
    world = vec3(world.x + height * .45, floorHeight, world.z + height * .4);
    fade = 1. / (1. + height);
    tint = copyColor;
    gl_Position = viewProjection * vec4(world, 1.);
}
#else
in float fade;
flat in vec4 tint;

void main()
{
    result = vec4(0., 0., 0., .45 * fade * tint.a);
}
#endif
