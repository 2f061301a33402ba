// The alpha of the vertex colour is the depth of the water: 0 at the shore, 1 where it is deep.
#pragma pass Blend KeepDepth
#pragma order -100
uniform vec4 _DepthColor = vec4(0.12, 0.29, 0.36, 0.92);
uniform float _WaveSpeed = 1;
uniform float SC_DEPTH_OFF = 0;

#ifdef VERTEX
out vec3 world;
out vec4 color;

void main()
{
    world = ToWorld(vertexPosition);
    color = vertexColor * vec4(copyColor.rgb, 1.);
    gl_Position = viewProjection * vec4(world, 1.);
}
#else
in vec3 world;
in vec4 color;

void main()
{
    float time = eye.w * _WaveSpeed;
    vec4 phase = vec4(dot(world.xz, vec2(1.7, 1.1)) + time, dot(world.xz, vec2(-1.3, 2.1)) - time * .8,
                      dot(world.xz, vec2(4.1, -3.2)) + time * 1.6, dot(world.xz, vec2(3.3, 4.7)) - time * 1.3);
    vec4 slope = cos(phase) * vec4(.05, .05, .035, .035);
    vec3 normal = normalize(vec3(-slope.x * 1.7 + slope.y * 1.3 - slope.z * 4.1 - slope.w * 3.3, 6., -slope.x * 1.1 - slope.y * 2.1 + slope.z * 3.2 - slope.w * 4.7));
    float depth = mix(color.a, 1., SC_DEPTH_OFF);
    vec3 c = mix(color.rgb, _DepthColor.rgb, depth);
    float foam = smoothstep(.16, .05, depth + slope.x * .9 + slope.z * .9);
    vec3 half_ = normalize(normalize(eye.xyz - world) + sun.xyz);
    float glint = pow(max(dot(normal, half_), 0.), 90.);
    vec3 light = Light(normal, world);
    c = mix(c * light, vec3(.92, .95, .93) * min(light, 1.1), foam * .75) + sunColor.rgb * glint * .5;
    float alpha = mix(mix(.55, _DepthColor.a, smoothstep(0., .5, depth)), .9, foam);
    result = vec4(c, 1.) * alpha;
}
#endif
