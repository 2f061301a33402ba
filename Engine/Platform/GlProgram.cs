/*
 * Compiles one pass and variant of a shader and feeds it a material's values. The constructor
 * builds the program, falls back to magenta if that fails, and fixes what never changes
 * afterwards: uniform places, the view block and the texture units. Use then makes it current and
 * sends numbers and vectors only when the material or its version has changed.
 */
using Silk.NET.OpenGL;

namespace Engine;

/// <summary>One pass of a shader, compiled for one variant. A shader that doesn't compile draws everything in magenta.</summary>
internal sealed unsafe class GlProgram
{
    /// <summary>
    /// Material textures count up from 0, so they have to stay below 14.
    /// </summary>
    public const int ShadowMapUnit = 14, DepthMapUnit = 15;

    /// <summary>
    /// Leans on names that the common text has to supply, such as viewProjection, ToWorld and
    /// result.
    /// </summary>
    const string Magenta = """
        #ifdef VERTEX
        void main() { gl_Position = viewProjection * vec4(ToWorld(vertexPosition), 1.); }
        #else
        void main() { result = vec4(1., 0., 1., 1.); }
        #endif
        """;

    readonly GL gl;
    readonly uint program;
    readonly ShaderValue[] values;
    readonly int[] places;
    /// <summary>
    /// The material and version whose values the program holds now.
    /// </summary>
    Material? current;
    int currentVersion;

    public GlProgram(GL gl, ShaderSource source, int pass, ShaderVariant variant)
    {
        this.gl = gl;
        values = source.Values;
        string defines = $"#define PASS {pass}\n";
        // Names of the enum become macros: pass 1 with Lamps and Far gives PASS 1, LAMPS and FAR.
        // Renaming a member changes what shaders see.
        foreach (ShaderVariant one in Enum.GetValues<ShaderVariant>())
            if ((variant & one) != 0)
                defines += $"#define {one.ToString().ToUpperInvariant()}\n";
        program = Build(defines, source.Text, source.Name) ?? Build(defines, Magenta, "magenta")!.Value;
        // A uniform the shader doesn't use gets place -1, which OpenGL silently ignores when it is
        // set.
        places = Array.ConvertAll(values, value => gl.GetUniformLocation(program, value.Name));
        gl.UniformBlockBinding(program, gl.GetUniformBlockIndex(program, "View"), 0);
        // Uniform1 writes to the program in use, so this comes first.
        gl.UseProgram(program);
        gl.Uniform1(gl.GetUniformLocation(program, "shadowMap"), ShadowMapUnit);
        gl.Uniform1(gl.GetUniformLocation(program, "depthMap"), DepthMapUnit);
        for (int i = 0, unit = 0; i < values.Length; i++)
            if (values[i].Kind == ShaderValueKind.Texture)
                gl.Uniform1(places[i], unit++);
    }

    /// <summary>Makes it the present program with the values of the material.</summary>
    public void Use(Material material)
    {
        // Needed even for an unchanged material, since another program may have been used in
        // between.
        gl.UseProgram(program);
        ReadOnlySpan<Vector4> wanted = material.ShaderValues;
        // Uniforms stay with their program, so equal values needn't be sent again.
        if (ReferenceEquals(current, material) && currentVersion == material.Version)
            return;
        (current, currentVersion) = (material, material.Version);
        for (int i = 0; i < values.Length; i++)
        {
            // Both lists run in parallel. Textures have an entry too but are skipped, as
            // BindTextures sees to them.
            Vector4 value = wanted[i];
            if (values[i].Kind == ShaderValueKind.Number)
                gl.Uniform1(places[i], value.X);
            else if (values[i].Kind == ShaderValueKind.Vector)
                gl.Uniform4(places[i], value.X, value.Y, value.Z, value.W);
        }
    }

    public void Dispose() => gl.DeleteProgram(program);

    uint? Build(string defines, string text, string name)
    {
        string start = $"#version 330 core\n{defines}", common = ShaderSource.ReadText("common")!;
        uint vertex = Compile(ShaderType.VertexShader, $"{start}#define VERTEX\n{common}\n#line 1\n{text}", name);
        uint fragment = Compile(ShaderType.FragmentShader, $"{start}#define FRAGMENT\n{common}\n#line 1\n{text}", name);
        uint built = gl.CreateProgram();
        gl.AttachShader(built, vertex);
        gl.AttachShader(built, fragment);
        gl.LinkProgram(built);
        // The linked program no longer needs them.
        gl.DeleteShader(vertex);
        gl.DeleteShader(fragment);
        if (gl.GetProgram(built, ProgramPropertyARB.LinkStatus) != 0)
            return built;
        string reason = gl.GetProgramInfoLog(built);
        EngineLog.Write(LogKind.Error, reason.Length == 0 ? "-------- GLSL link failed, no info log provided." : $"Shader {name} doesn't link: {reason}");
        gl.DeleteProgram(built);
        return null;
    }

    /// <summary>
    /// Returns the shader even after a failure; linking then fails too, and Build returns null.
    /// </summary>
    uint Compile(ShaderType type, string text, string name)
    {
        uint shader = gl.CreateShader(type);
        gl.ShaderSource(shader, text);
        gl.CompileShader(shader);
        if (gl.GetShader(shader, ShaderParameterName.CompileStatus) == 0)
            EngineLog.Write(LogKind.Error, $"Shader {name} doesn't compile: {gl.GetShaderInfoLog(shader)}");
        return shader;
    }
}
